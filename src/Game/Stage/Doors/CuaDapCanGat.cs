namespace Duskfable.Game;

/// <summary>A lever that moves one door.</summary>
public class CuaDapCanGat : Lever
{
    public CuaDapDiChuyen MovingDoor;

    protected override bool MayKick => player.IsGrounded && !player.isHurt;
    protected override void Work() => MovingDoor.DiChuyen();
}
