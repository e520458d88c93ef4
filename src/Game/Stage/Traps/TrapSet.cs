namespace Duskfable.Game;

/// <summary>A gate of lightning: it gathers sparks, strikes between its ends, and rests.</summary>
public class TrapSet : Component
{
    private const float Reach = 30;

    public float delay, nghiTime = 2;
    /// <summary>The two ends of the bolt.</summary>
    public Transform tiaSet, target;
    public int layer = GameLayers.Hero | 1 << GameLayers.PlayerDash | GameLayers.Ground;
    internal bool danger, active;
    internal Animator anim;
    /// <summary>Sparks while it charges.</summary>
    public ParticleSystem tialua1, tialua2;

    protected override void Started()
    {
        anim = Need<Animator>();
        CallLater(nameof(BatDauGiat), delay);
    }

    /// <summary>Switched off in the middle of a strike, it rests first when it comes back.</summary>
    protected override void Enabled()
    {
        if (anim == null)
            return;
        CancelCalls(nameof(BatDauGiat));
        StopGiat();
    }

    /// <summary>Begins to strike ("bắt đầu giật").</summary>
    public void BatDauGiat()
    {
        anim.Set("Giat");
        Log.Info("gattt");
    }

    public void ChuanBi()
    {
        if (!HeroWatch.IsNear(Transform, Reach))
            return;
        tialua1.Play();
        tialua2.Play();
    }

    public void Giat()
    {
        if (!HeroWatch.IsNear(Transform, Reach))
            return;
        danger = true;
        MainEventsLog.Instance.DienGiat(Transform.Position);
        tialua1.Stop();
        tialua2.Stop();
    }

    public void StopGiat()
    {
        danger = false;
        CallLater(nameof(BatDauGiat), nghiTime);
    }

    protected override void Frame()
    {
        active = HeroWatch.IsNear(Transform, Reach);
        if (active && danger)
            Blast.Strike(Physics.Line(tiaSet.Position.Flat(), target.Position.Flat(), layer));
    }
}
