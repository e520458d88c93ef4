namespace Duskfable.Game;

/// <summary>The tumbler ("chém liên tục", cuts without end): what he cannot reach with his blade he somersaults at, and turns to cut.</summary>
public class LinhChemLienTuc : Soldier
{
    private const float SecondsBetweenShouts = 7;

    /// <summary>A somersault ("lộn") carries him for so many physics steps at the most, at this speed.</summary>
    public int kickFameOrigin = 150;
    public float KickSpeed = 8;
    /// <summary>Seconds until it is over, until he can be struck again, and from its start to that of the next.</summary>
    public float lonTime = 1.2f, lonGetCol = 0.8f, lonDelay = 3;
    /// <summary>His sword, which nobody finds on his corpse.</summary>
    public Transform? Weapon;

    internal int kickFame;
    internal float timeToLon;
    internal bool loning;

    public LinhChemLienTuc() => countsShots = chetdash = true;

    protected override float StopMargin => 0.5f;

    protected override void Enabled()
    {
        base.Enabled();
        loning = false;
        timeToLon = 0;
        Show(Weapon.Alive()?.Entity, true);
    }

    public override void ChargeToAttack()
    {
        if (Vector2.Distance(Place, target) <= attackDistance)
            StartAttack("Attack", attackingTime);
        else if (Time.Now > timeToLon)
            Lon();
    }

    protected virtual void Lon()
    {
        timeToLon = Time.Now + lonDelay;
        loning = true;
        kickFame = kickFameOrigin;
        Entity.Layer = GameLayers.EnemyVoDich;
        StartAttack("Lon", lonTime);
        Run(GetColl());
    }

    public override void AttackingUpdate()
    {
        loning &= kickFame > 0;
        if (!loning)
            return;
        kickFame--;
        GoOn();
    }

    protected override float DashPace => KickSpeed;

    private IEnumerator<Wait> GetColl()
    {
        yield return Wait.Seconds(lonGetCol);
        CanBeStruck();
    }

    private void CanBeStruck()
    {
        if (!EnemyDead)
            Entity.Layer = GameLayers.EnemyXuyen;
    }

    /// <summary>Looks round for the hero when he has landed.</summary>
    public void ChemSauLon() => LookAt(Hero.Transform.Position);

    protected override void EndAttack()
    {
        base.EndAttack();
        loning = false;
        CanBeStruck();
    }

    protected override void StopBlow()
    {
        base.StopBlow();
        loning = false;
    }

    /// <summary>Dazed, he forgets what he was about.</summary>
    public override void MatHut(Vector2 bdPos)
    {
        var wasDazed = matting;
        base.MatHut(bdPos);
        if (wasDazed || !matting)
            return;
        StopAll();
        EndAttack();
    }

    public override void iDied()
    {
        base.iDied();
        Show(Weapon.Alive()?.Entity, ChetNo);
    }

    // ---- nothing touches him in the air ----

    public override void DashOver()
    {
        if (!loning)
            base.DashOver();
    }

    public override void DashOver2(Vector3 position)
    {
        if (!loning)
            base.DashOver2(position);
    }

    public override void KeuAtt()
    {
        if (MayCry(SecondsBetweenShouts))
            Voices.KeuAttNormal(GetAudioSource(), thankinh);
    }
}
