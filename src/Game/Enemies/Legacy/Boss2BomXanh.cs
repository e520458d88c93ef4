namespace Duskfable.Game;

/// <summary>A bomb of poison ("bom xanh", green bomb) whose fuse one hears.</summary>
public class Boss2BomXanh : Boss3Bom
{
    protected override void Enabled()
    {
        base.Enabled();
        Effects.BoomXi();
    }
}
