namespace Duskfable.Game;

/// <summary>A spout of poison with a rhythm of its own.</summary>
public class CotPhunDocDelayFix2 : Spout
{
    public float Delay, DelayColider = UsualLag, nghiTime = 2;

    protected override float First => Delay;
    protected override float Rest => nghiTime;
    protected override float Lag => DelayColider;
}
