namespace Duskfable.Game;

/// <summary>The bomb that a soldier hugs. It goes off in his arms or falls when he does, and only once.</summary>
public class BombInArms : Component
{
    public float ExplorRadius = 4;
    /// <summary>What falls ("quả bom").</summary>
    public Entity quaBom;
    /// <summary>What throws it up then.</summary>
    public float force = 1000;
    /// <summary>It is spent.</summary>
    internal bool noChua;

    protected override void Enabled() => noChua = false;

    /// <summary>True when it went off just now.</summary>
    public bool Burst(bool throwsDown)
    {
        if (noChua)
            return false;
        noChua = true;
        if (throwsDown)
            BombBlast.At(Transform.Position.Flat(), ExplorRadius);
        else
            BombBlast.Reach(Transform.Position.Flat(), ExplorRadius);
        return true;
    }

    public void Drop()
    {
        if (!noChua)
            Toss.Up(Pool.Spawn(quaBom, Transform.Position, Rotations.AboutZ(Rng.Int(0, 360))), force);
        noChua = true;
    }
}
