namespace Duskfable.Game;

/// <summary>The gunner covers his ears before he fires.</summary>
public class EnemyBoke : Marksman
{
    public Animator animBody;
    public Animator? animBoke;
    /// <summary>The arrow of those whose movement shoots one.</summary>
    public Entity? muiTen;
    /// <summary>What his shot takes, before the stage's curve; 0: as much as any bullet, whatever the hero wears.</summary>
    public float shotDamage;

    public EnemyBoke()
    {
        damageBase = 2;
        maxDistance = 14;
    }

    protected override void Shoot() => Tell("Fire");
    protected override void FallDown() => Tell("Die");

    protected override void StrikeHero()
    {
        if (shotDamage > 0)
            Strike(MainEventsLog.Instance.GetDamageCalculate(shotDamage));
        else if (!Hero.dashing)
        {
            EffectController.Instance.ToeMau(hit1.Point.X, hit1.Point.Y);
            Hero.NinjaBiBan();
        }
    }

    private void Tell(string movement)
    {
        animBody.Set(movement);
        animBoke.Alive()?.Set(movement);
    }

    public void Ban1MuiTen()
    {
        if (!alive || muiTen is null)
            return;
        var arrow = Pool.Spawn(muiTen, GunHead.Position, Quaternion.Identity).Need<SpamDanMuiTen>();
        arrow.Transform.Angles = new Vector3(0, dir.X < 0 ? 180 : 0, 0);
        arrow.damage = enemyDamage;
        // Whoever shot it before may have worn a crown.
        arrow.enemyBase = null;
        arrow.WearCrown(false);
        EffectController.Instance.BanTen();
        Run(CoolDown());
    }
}
