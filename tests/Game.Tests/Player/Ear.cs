namespace Duskfable.Game.Tests.Player;

/// <summary>Counts the messages that finish an enemy.</summary>
public sealed class Ear : Component
{
    public int Cuts, Stabs;

    public void DashOver() => Cuts++;
    public void HitFiDao(Transform place) => Stabs++;
}
