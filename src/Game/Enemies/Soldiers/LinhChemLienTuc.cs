namespace Duskfable.Game;

/// <summary>The tumbler ("chém liên tục", cuts without end): what he cannot reach with his blade he somersaults at, and turns to cut.</summary>
public class LinhChemLienTuc : Soldier
{
    /// <summary>A somersault ("lộn") carries him for so many physics steps at the most, at this speed.</summary>
    public int kickFameOrigin = 150;
    public float KickSpeed = 8;
    /// <summary>Seconds until it is over, until he can be struck again, and from its start to that of the next.</summary>
    public float lonTime = 1.2f, lonGetCol = 0.8f, lonDelay = 3;
    /// <summary>The limb with his sword, which nobody finds on his corpse.</summary>
    public Transform? Weapon;

    internal int kickFame;
    internal float timeToLon;
    internal bool loning;

    public LinhChemLienTuc()
    {
        countsShots = chetdash = true;
        hasSecondVoice = false;
        shoutPause = 7;
    }

    protected override float StopMargin => 0.5f;
    protected override float WallGap => StopMargin;

    protected override void Enabled()
    {
        base.Enabled();
        loning = false;
        timeToLon = 0;
        HoldWeapon(true);
    }

    private void HoldWeapon(bool holds)
    {
        if (Weapon != null)
            Weapon.Scale = holds ? Vector3.One : Vector3.Zero;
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
        KeuAtt();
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

    /// <summary>Dazed, he forgets what he was about; not so in arenas.</summary>
    public override void MatHut(Vector2 bdPos)
    {
        var wasDazed = matting;
        base.MatHut(bdPos);
        if (IsYoung || wasDazed || !matting)
            return;
        StopAll();
        EndAttack();
    }

    public override void iDied()
    {
        base.iDied();
        HoldWeapon(false);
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

    /// <summary>He shouts as he takes off; in arenas also on his way.</summary>
    public override void KeuAtt()
    {
        if (loning || IsYoung)
            base.KeuAtt();
    }
}
