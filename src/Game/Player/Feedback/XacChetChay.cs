namespace Duskfable.Game;

/// <summary>The hero's corpse ("xác"), as each kind of death leaves it.</summary>
[Shell]
public partial class XacChetChay : Component
{
    public void DocAction(Vector3 p) { }
    public void XienAction(Vector3 p) { }
    public void BanAction(Vector3 p) { }
    public void ChayAction(Vector3 p) { }
    public void BangAction(Vector3 p) { }
    public void BoiAction(Vector3 p) { }
    public void HideNow() { }
}
