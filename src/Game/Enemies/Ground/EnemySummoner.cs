namespace Duskfable.Game;

/// <summary>
/// Stands where it is and calls others while the hero is in its spawn box, so many at a time. It never strikes. The first moment of a
/// summons is smoke, each later one brings somebody.
/// </summary>
public abstract class EnemySummoner : EnemyMember
{
    private const float SummonSeconds = 1.5f;
    private const float Farsight = 5;

    public float coolDownSummon { get; set; } = 4;
    internal float coolDownTimer;
    public Transform spawnPosition;
    public AudioSource? audioSource;

    protected abstract bool IsFull { get; }

    protected override void Disabled()
    {
        base.Disabled();
        coolDownTimer = 0;
    }

    protected override void CoolDown(float delta) => coolDownTimer -= delta;

    public override void ChargeToAttack() { }

    /// <summary>It only looks to the hero; its figure stays as it stands.</summary>
    public override void TurnDirection() => dir = Hero.Transform.Position.X < Transform.Position.X ? Left : Right;

    protected bool BeginSummons(string movement)
    {
        if (IsFull || coolDownTimer > 0 || currentHealth <= 0)
            return false;
        currentHit = 0;
        coolDownTimer = coolDownSummon + SummonSeconds;
        anim.Set(movement);
        return true;
    }

    protected bool CanCall => !EnemyDead && !matting && !IsFull;

    protected T Call<T>(Entity template, bool countsForWave) where T : EnemyBase
    {
        var called = Pool.Spawn(template, spawnPosition.Position, Quaternion.Identity).Need<T>();
        called.attackDistance = attackDistance + Farsight;
        if (countsForWave)
        {
            called.isAreaMonster = true;
            GameManager.Instance.currentEnemies++;
        }
        return called;
    }

    protected void PlayAny(AudioClip[] clips)
    {
        if (clips.Length > 0)
            audioSource.Alive()?.PlayOnce(Picker.Any(clips));
    }

    public override void KeuGiayChet() => PlayAny(audioClipDie);
}
