namespace Duskfable.Game;

/// <summary>The gunner covers his ears before he fires.</summary>
public class EnemyBoke : Marksman
{
    public Animator animBody;
    public Animator? animBoke;
    /// <summary>The arrow of those whose movement shoots one.</summary>
    public Entity? muiTen;

    public EnemyBoke()
    {
        damageBase = 2;
        maxDistance = 14;
    }

    protected override void Shoot() => Tell("Fire");
    protected override void FallDown() => Tell("Die");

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
        EffectController.Instance.BanTen();
        Run(CoolDown());
    }
}
