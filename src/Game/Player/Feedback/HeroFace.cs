namespace Duskfable.Game;

/// <summary>The hero's own face with the mask that he has put on, which lights up as he does.</summary>
public class HeroFace : MaskWearer
{
    public Puppet figure;

    private SpriteRenderer? _mask;

    protected override void Started()
    {
        base.Started();
        _mask = MaskOfVeyru.Entity.GetDown<SpriteRenderer>();
    }

    protected override void LateFrame() => _mask?.Material = figure.Material;
}
