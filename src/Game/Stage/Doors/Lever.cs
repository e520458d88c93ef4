namespace Duskfable.Game;

/// <summary>A lever that the hero kicks over. What it moves is told by its kinds.</summary>
public abstract class Lever : KickProp
{
    /// <summary>The lever ("cần gạt") itself.</summary>
    public Animator animCanGat;

    protected virtual bool MayKick => !Hero.isHurt;

    public override void ActiveNow()
    {
        if (opened || !MayKick)
            return;
        if (IsAtRight)
            Hero.TurnRight();
        else
            Hero.TurnLeft();
        Kick();
    }

    public override void DoIt()
    {
        animCanGat.Set(IsAtRight ? "TurnRight" : "TurnLeft");
        Work();
        Need<Collider>().Running = false;
        opened = true;
        Stage.DapCanGat();
        Stage.ActiveOut();
    }

    protected abstract void Work();
}
