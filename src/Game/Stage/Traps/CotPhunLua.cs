namespace Duskfable.Game;

/// <summary>A spout of fire ("lửa").</summary>
public class CotPhunLua : Spout
{
    public float nghiTime = 2, delay;

    protected override float First => delay;
    protected override float Rest => nghiTime;
    protected override bool IsSeen => true;
}
