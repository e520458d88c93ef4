namespace Duskfable.Game;

/// <summary>A trap that snaps shut on the hero, goes along with him, and breaks in the end.</summary>
public abstract class HoldingTrap : Component, ITravels
{
    private const float RemainsSeconds = 3;

    public Animator anim;
    /// <summary>Who is caught.</summary>
    internal Transform? held;
    /// <summary>It holds him; it is broken.</summary>
    internal bool actived, br;

    protected override void Started()
    {
        if (anim == null)
            anim = GetDown<Animator>()!;
    }

    protected override void TriggerEnter(Collider other)
    {
        if (IsCaught(other))
            Snap(other);
    }

    protected override void Frame()
    {
        if (actived)
            Hold();
    }

    protected static NinjaMovementScript Hero => NinjaMovementScript.Instance;

    protected abstract void Snap(Collider other);
    protected abstract void Hold();

    /// <summary>A strong dash breaks it. During a dash he has no solid body, and is met by his soul.</summary>
    protected bool IsDashedThrough => Hero.dashing && Hero.MaxSkillDash;

    protected void Close(Collider other)
    {
        Need<Collider>().Running = false;
        held = other.GetUp<NinjaMovementScript>()?.Transform ?? other.Transform;
        anim.Set("Hit");
        EffectController.Instance.DamBayGau();
    }

    protected void Break()
    {
        if (br)
            return;
        br = true;
        actived = false;
        anim.Set("Break");
        EffectController.Instance.DamBayGau();
    }

    protected void BreakAndGo()
    {
        Break();
        Entity.Destroy(RemainsSeconds);
    }

    /// <summary>Lets him go after so many seconds.</summary>
    protected void HoldFor(float seconds)
    {
        Run(LetGo());

        IEnumerator<Wait> LetGo()
        {
            yield return Wait.Seconds(seconds);
            BreakAndGo();
        }
    }

    protected void FollowAcross() => Transform.Position = Transform.Position with { X = held!.Position.X };

    private bool IsCaught(Collider other) => other.Tag == GameTags.Player || other.Tag == GameTags.Soul && IsDashedThrough;
}
