namespace Duskfable.Game;

/// <summary>The same ("bom xanh", green bomb), and one hears its fuse.</summary>
public class Boss2BomXanh : Boss3Bom
{
    protected override void Enabled()
    {
        base.Enabled();
        Effects.BoomXi();
    }
}
