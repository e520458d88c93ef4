namespace Duskfable.Game;

/// <summary>What lies in the jars of a stage, and what the hero picks up.</summary>
public partial class MainEventsLog
{
    public void BinhRegester(Entity jar) { }
    public void XuLiBinh() { }
    public void AnTien(int t, Transform p) { }
    public void AnDM(Transform p) { }
    public void AnDM(Transform p, int m) { }
    public void AnMau() { }
    public void AnScroll() { }
    public void An3Scroll() { }
    public void RoiTuiTien(Vector3 position, bool chetdash) { }
    public IEnumerator<Wait> DropDola(Vector3 position) { yield break; }
    public void TruPhiCheck() { }
    public void TruPhiSum(int i) { }
    public void IapDiamondBuyClick(int d) { }
    public void BuyDiamondSuccessed(int dmm) { }
}
