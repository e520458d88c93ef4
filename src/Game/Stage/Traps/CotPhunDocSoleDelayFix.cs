namespace Duskfable.Game;

/// <summary>Spouts of poison in pairs that take turns, with a lag that can be set.</summary>
public class CotPhunDocSoleDelayFix : CotPhunDocSole
{
    /// <summary>How far what hurts is behind what is seen.</summary>
    public float Delay = UsualLag;

    protected override float Lag => Delay;
}
