namespace Duskfable.Content;

/// <summary>Hangs at a picture's side: at the other one where that is mirrored.</summary>
internal sealed class HangsOn : Component
{
    public SpriteRenderer picture = null!;

    protected override void Started()
    {
        if (picture.MirrorX)
            Transform.LocalPosition *= new Vector3(-1, 1, 1);
    }
}
