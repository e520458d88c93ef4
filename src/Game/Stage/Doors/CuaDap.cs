namespace Duskfable.Game;

/// <summary>A wooden door that is kicked ("đạp") open.</summary>
public class CuaDap : KickProp
{
    /// <summary>Seconds until the way is free.</summary>
    public float Delay = 0.1f;
    public Animator Anim;
    public Collider coll;
    public Collider? woodColl;

    public override void ActiveNow()
    {
        if (!opened && IsFaced && !Hero.isHurt)
            Kick();
    }

    public override void DoIt()
    {
        Stage.ActiveOut();
        Anim.Set("Open");
        Need<Collider>().Running = false;
        AudioPlus.Instance.DapCua();
        CallLater(nameof(RemoveCollider), Delay);
    }

    public void RemoveCollider()
    {
        coll.Running = false;
        if (woodColl != null)
            woodColl.Running = false;
    }
}
