namespace Duskfable.Game;

/// <summary>What leads to the album shows when there is somebody or something new in it.</summary>
public class AlbumMark : Component
{
    public Entity mark;

    protected override void Started()
    {
        if (Scene.First<NPCProfileCollectionUI>() is not { } album)
            return;
        album.newBadgeObject = mark;
        album.RefreshButtonBadge();
    }
}
