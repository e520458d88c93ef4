namespace Duskfable.Game.Tests.Player;

/// <summary>Counts what the hero does to whoever carries it.</summary>
public sealed class Ear : Component
{
    public int Cuts, Stabs, Dazes;

    public void DashOver() => Cuts++;
    public void MatHut(Vector2 from) => Dazes++;
    public void HitFiDao(Transform place) => Stabs++;
}
