namespace Duskfable.Game;

/// <summary>What leads to the album: it opens it, and shows when there is somebody or something new in it.</summary>
public class AlbumMark : Component
{
    public Entity mark;

    protected override void Started()
    {
        if (Scene.First<NPCProfileCollectionUI>() is not { } album)
            return;
        album.newBadgeObject = mark;
        album.RefreshButtonBadge();
        Need<Button>().Clicked.Add(album.Open);
    }
}
