namespace Duskfable.Game;

/// <summary>Spouts of poison in pairs that take turns ("so le").</summary>
public class CotPhunDocSole : Spout
{
    /// <summary>The one that sprays second.</summary>
    public bool PhunSau;

    protected override float First => PhunSau ? phunTime : 0;
    protected override float Rest => phunTime;
}
