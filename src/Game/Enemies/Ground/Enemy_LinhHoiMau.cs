namespace Duskfable.Game;

/// <summary>The mender ("hồi máu", to restore blood) never strikes; he makes all around him whole again.</summary>
public class Enemy_LinhHoiMau : EnemyMember
{
    /// <summary>He heals as far as that, once in so many seconds.</summary>
    public float aoeHoiMau = 6, coolDownHoiMau = 5;
    internal float hoiMauTimer;
    internal const int hoiMauMask = GameLayers.Enemies;
    /// <summary>Shown while he lives.</summary>
    public Entity? healingGameObject;

    private readonly List<Collider> colliderHoiMau = [];

    public override void ChargeToAttack()
    {
        if (!SeesTarget(attackDistance - 0.5f))
            return;
        attacking = true;
        Run(AttackCoolDown(attackingTime));
    }

    /// <summary>Ice doesn't stop it.</summary>
    protected override void Frame()
    {
        base.Frame();
        if (currentHealth <= 0)
            return;
        if (hoiMauTimer > 0)
        {
            hoiMauTimer -= Time.Delta;
            return;
        }
        hoiMauTimer = coolDownHoiMau;
        HoiMau();
    }

    public void HoiMau()
    {
        anim.Set("Heal");
        Physics.CircleAll(Transform.Position.Flat(), aoeHoiMau, colliderHoiMau, hoiMauMask);
        foreach (var collider in colliderHoiMau)
            if (collider.Entity != Entity)
                collider.Get<EnemyBase>()?.HoiMauFull();
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        Show(healingGameObject, false);
    }

    protected override void Disabled()
    {
        base.Disabled();
        hoiMauTimer = 0;
        Show(healingGameObject, true);
    }
}
