namespace Duskfable.Game;

/// <summary>A stolen flame that hunts the hero. Its touch is his end, but a dash sends it home, until it is called again.</summary>
public class OrochiSoul : EnemyStinger
{
    private const float Homewards = 2;
    /// <summary>A slash strikes in each of its steps, and counts once.</summary>
    private const float SlashGap = 0.35f;

    /// <summary>Throws it takes.</summary>
    public int hp = 10;
    public int maxHp;
    /// <summary>What a slash counts for, in throws.</summary>
    public int slashHits = 1;
    /// <summary>Seconds until it is called again.</summary>
    public float timeToRespaw = 8;
    public OrochiBoss boss;
    /// <summary>The place to which the soul goes when the hero is dying.</summary>
    public Vector3 diePos;

    private float _slashAgain;

    public OrochiSoul() => AwakeDistance = 20;

    protected override void Started()
    {
        base.Started();
        maxHp = hp;
        BeThere(false);
    }

    public void Summon(Vector3 p)
    {
        Transform.Position = diePos = p;
        hp = maxHp;
        BeThere(true);
    }

    private void BeThere(bool there)
    {
        EnemyDead = !there;
        Need<Collider>().Running = there;
        Optional.Set(MySpriteOBJ, there);
    }

    protected override void PhysicsStep()
    {
        if (!Hero.isDieing)
        {
            base.PhysicsStep();
            return;
        }
        Transform.StepTo(diePos, speed * Homewards);
        // Whoever comes back must first be called upon again.
        if (Transform.Position == diePos)
            iDied();
    }

    protected override void ContactBegin(Contact contact) { }

    protected override void TriggerStay(Collider other)
    {
        if (!EnemyDead && other.Tag == GameTags.Player && !Hero.dashing)
            Hero.NinjaBiMuoiDot();
    }

    public void Hit()
    {
        if (--hp <= 0)
            iDied();
    }

    public void DashOver()
    {
        if (EnemyDead)
            return;
        EffectController.Instance.ToeMauXanh(Transform.Position.X, Transform.Position.Y);
        iDied();
    }

    public void DashOver2()
    {
        if (Time.Now < _slashAgain)
            return;
        _slashAgain = Time.Now + SlashGap;
        hp -= slashHits;
        if (hp <= 0)
            DashOver();
    }

    public override void iDied()
    {
        if (EnemyDead)
            return;
        BeThere(false);
        CallLater(nameof(Respaw), timeToRespaw);
    }

    public void Respaw() => boss.Summon();

    /// <summary>Ends the soul, which nobody calls any more.</summary>
    public void Perish()
    {
        CancelCalls();
        BeThere(false);
    }
}
