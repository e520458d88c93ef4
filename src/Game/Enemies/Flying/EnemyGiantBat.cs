namespace Duskfable.Game;

/// <summary>The giant bat hangs from above, drops when the hero comes near, chases and kicks him, and flies home when it has lost him.</summary>
public class EnemyGiantBat : EnemyFlying
{
    private const float Reach = 0.85f;
    private const float Patience = 2;
    private const float Arrived = 0.1f;
    /// <summary>One hears it so long before it strikes: time enough to turn round.</summary>
    private const float CriesBefore = 0.7f;
    private const float BetweenCries = 0.8f;

    internal BatState state;
    public float kickDuration = 0.6f, kickSpeed = 9, visionKick = 2.5f;
    public float fallDuration = 0.5f, fallSpeed = 6;
    /// <summary>Once it has struck it swoops up again, past its prey; others stay on him until their kick is over.</summary>
    public bool swoopsPast;
    internal Vector3 spawnPosition;
    internal float silentUntil;

    private float _kick, _fall, _swoop;
    private bool _hasDropped, _armed;

    public override float StrikesIn =>
        state == BatState.Kicking && _armed && target.Alive() is { } prey ? (DistanceTo(prey) - Reach) / kickSpeed : float.PositiveInfinity;

    /// <summary>Until it strikes whoever is so far away and stays there.</summary>
    private float SecondsTo(float distance) =>
        Math.Max(0, distance - visionKick) / flySpeed + (Math.Min(distance, visionKick) - Reach) / kickSpeed;

    private static float Whim => Rng.Float(0.75f, 1.25f);

    /// <summary>No two are quite the same.</summary>
    protected override void Created()
    {
        base.Created();
        visionKick *= Whim;
        flySpeed *= Whim;
        kickSpeed *= Whim;
        kickDuration *= Whim;
    }

    protected override void Enabled()
    {
        base.Enabled();
        spawnPosition = Transform.Position;
        _hasDropped = isFlip = _armed = false;
        state = BatState.Hanging;
        animator.Set("Idle", true);
    }

    protected override void Fly()
    {
        FlipUpdate(state switch
        {
            BatState.Home => spawnPosition.X,
            BatState.Hanging => 1,
            _ => target.Alive()?.Position.X ?? 1,
        });
        if (state is not (BatState.Kicking or BatState.Falling) && target.Alive() is { } near && DistanceTo(near) <= visionDistance)
            WakeUp();
        switch (state)
        {
            case BatState.Hanging: Look(); break;
            case BatState.Home: FlyHome(); break;
            case BatState.Chasing: Chase(); break;
            case BatState.Kicking: Kick(); break;
            case BatState.Falling: Drop(); break;
        }
    }

    private void WakeUp()
    {
        if (_hasDropped)
        {
            StartChase();
            return;
        }
        state = BatState.Falling;
        _hasDropped = true;
        _fall = fallDuration;
        animator.Set("FallDone", false);
        animator.Set("Fall");
    }

    private void Look()
    {
        if (FindEnemy())
            StartChase();
    }

    private void StartChase()
    {
        state = BatState.Chasing;
        animator.Set("Idle", false);
    }

    /// <summary>On its way it looks round for somebody, and turns back.</summary>
    private void FlyHome()
    {
        FlyTo(spawnPosition, flySpeed);
        if (Vector2.Distance(Transform.Position.Flat(), spawnPosition.Flat()) <= Arrived)
            Settle();
        Look();
    }

    /// <summary>From now on it hangs there.</summary>
    internal override void ComeTo(Vector2 place)
    {
        if (state is not (BatState.Hanging or BatState.Home))
            return;
        spawnPosition.X = Beside(place);
        state = BatState.Home;
        animator.Set("Idle", false);
    }

    private void Settle()
    {
        _hasDropped = false;
        state = BatState.Hanging;
        animator.Set("Idle", true);
    }

    private void Chase()
    {
        if (target.Alive() is not { } prey || !CanFollow(prey))
        {
            target = null;
            state = BatState.Home;
            return;
        }
        if (Time.Now >= silentUntil && SecondsTo(DistanceTo(prey)) < CriesBefore)
        {
            silentUntil = Time.Now + BetweenCries;
            Cry();
        }
        if (DistanceTo(prey) < visionKick)
        {
            state = BatState.Kicking;
            _kick = kickDuration;
            _armed = true;
            _swoop = MathF.Sign(prey.Position.X - Transform.Position.X);
            animator.Set("Kick", true);
        }
        else
            FlyTo(prey.Position, flySpeed);
    }

    private bool CanFollow(Transform prey)
    {
        var isThere = prey.Tag == GameTags.Soul ? IsHeroVisible : prey.Entity.ActiveInScene;
        return isThere && DistanceTo(prey) <= visionDistance + Patience;
    }

    private void Kick()
    {
        _kick -= Time.Delta;
        if (_kick > 0 && target.Alive() is { } prey)
        {
            FlyTo(_armed || !swoopsPast ? prey.Position : Transform.Position + new Vector3(_swoop, 1, 0), kickSpeed);
            return;
        }
        state = BatState.Hanging;
        animator.Set("Kick", false);
    }

    private void Drop()
    {
        _fall -= Time.Delta;
        if (_fall <= 0)
        {
            state = BatState.Hanging;
            animator.Set("FallDone", true);
            return;
        }
        FlyTo(Transform.Position - new Vector3(0, 1, 0), fallSpeed);
        if (target.Alive() is { } prey)
            FlyTo(prey.Position, fallSpeed / 1.5f);
    }

    /// <summary>A kick that has missed still hurts at the next touch.</summary>
    protected override void PhysicsStep()
    {
        if (_armed && currentHealth > 0 && Harm.Around(Transform.Position.Flat(), Reach, enemyDamage, Transform.Position.Flat(), this, playerLayer))
            _armed = false;
    }
}
