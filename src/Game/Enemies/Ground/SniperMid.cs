namespace Duskfable.Game;

/// <summary>The stool below him: whoever strikes it fells him.</summary>
public class SniperMid : Component
{
    public Sniper main;

    public void Hit() => main.Hit();
    public void DashOver() => main.DashOver();
    public void DashOver2() => main.DashOver();
}
