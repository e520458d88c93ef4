namespace Duskfable.Game;

/// <summary>The flying turret: it follows its path, and stops to sweep the ground below with a fan of bullets.</summary>
public class Enemy_SpamDan : EnemyBase
{
    private const float PauseSeconds = 1.5f;
    private const float Fan = 30;
    private const int Bullets = 7;

    /// <summary>Seconds until its next volley; as content sets it, in each life until the first.</summary>
    public float timer = 3;
    public float spamDanCoolDown = 3, attackRange = 12;
    public Entity danRed;
    public Tween moveTween;
    public Transform gunHead;
    public Entity? impactDead;
    public AudioSource? audioSource;

    private float _firstPause;

    protected override void Created()
    {
        base.Created();
        _firstPause = timer;
    }

    protected override void Enabled()
    {
        base.Enabled();
        timer = _firstPause;
        moveTween.Restart();
    }

    protected override void Frame()
    {
        base.Frame();
        if (currentHealth <= 0)
        {
            SpamDie();
            return;
        }
        if (timer > 0)
            timer -= Time.Delta;
        else if (Vector2.Distance(Hero.Transform.Position.Flat(), Transform.Position.Flat()) < attackRange)
        {
            animator.Set("Attack");
            moveTween.Pause();
            timer = spamDanCoolDown + PauseSeconds;
        }
    }

    public void Ban1MuiTen() => BanMuiTen();

    public void BanMuiTen()
    {
        for (var i = 0; i < Bullets; i++)
        {
            var bullet = Pool.Spawn(danRed, gunHead.Position, Quaternion.Identity).Need<SpamDanMuiTen>();
            bullet.Transform.Angles = new Vector3(0, 180, -Fan * i);
            bullet.damage = enemyDamage;
            bullet.enemyBase = this;
        }
        audioSource.Alive()?.Play();
        CallLater(nameof(ResumePause), PauseSeconds);
    }

    public void ResumePause()
    {
        if (!isFreeze)
            moveTween.Play();
    }

    public override void EnemyFreeze()
    {
        base.EnemyFreeze();
        moveTween.Pause();
    }

    public override void UnFreeze()
    {
        if (!HasCall(nameof(ResumePause)))
            moveTween.Play();
    }

    public void SpamDie()
    {
        if (impactDead != null)
            Pool.Spawn(impactDead, Transform.Position);
        Die();
        Pool.Despawn(Entity);
    }
}
