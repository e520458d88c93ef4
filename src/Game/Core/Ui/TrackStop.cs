namespace Duskfable.Game;

/// <summary>A stop of a <see cref="Track"/>: dark until it is reached, then lit, and sealed once its reward is taken.</summary>
public class TrackStop : Component
{
    /// <summary>What shows in each case; may be missing.</summary>
    public Entity? waiting, reached, taken;
    /// <summary>Lies behind a reached one.</summary>
    public Entity? light;

    public void Show(bool isReached, bool isTaken)
    {
        waiting?.Active = !isReached;
        reached?.Active = isReached;
        light?.Active = isReached && !isTaken;
        taken?.Active = isTaken;
    }
}
