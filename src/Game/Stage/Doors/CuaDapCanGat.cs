namespace Duskfable.Game;

/// <summary>A lever that moves one door.</summary>
public class CuaDapCanGat : Lever
{
    public CuaDapDiChuyen MovingDoor;

    protected override void Started()
    {
        base.Started();
        if (MovingDoor == null)
            Log.Warn("This lever opens nothing: point its MovingDoor to a door.", this);
    }

    protected override bool MayKick => Hero.IsGrounded && !Hero.isHurt;
    protected override void Work() => MovingDoor.Alive()?.DiChuyen();
}
