namespace Duskfable.Game;

/// <summary>The tumbler ("chém liên tục", cuts without end): what he cannot reach with his blade he somersaults at, and turns to cut.</summary>
public class LinhChemLienTuc : Soldier
{
    private const float SecondsBetweenShouts = 7;

    internal const float KickSpeed = 8;
    /// <summary>A somersault ("lộn") is over after this time.</summary>
    internal const float lonTime = 1.2f;
    /// <summary>Nothing can strike him for so many seconds from the start of a somersault.</summary>
    internal const float lonGetCol = 0.8f;
    /// <summary>Seconds from the start of one somersault to the next.</summary>
    internal const float lonDelay = 3;
    internal float timeToLon;
    internal bool loning;

    public LinhChemLienTuc() => countsShots = paysAsCut = true;

    protected override float StopMargin => 0.5f;

    protected override void Enabled()
    {
        base.Enabled();
        loning = false;
        timeToLon = 0;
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
        Entity.Layer = GameLayers.EnemyVoDich;
        Lunge(KickSpeed, lonGetCol);
        StartAttack("Lon", lonTime);
        Run(GetColl());
    }

    /// <summary>He stands again, and can be struck.</summary>
    private IEnumerator<Wait> GetColl()
    {
        yield return Wait.Seconds(lonGetCol);
        loning = false;
        Entity.Layer = GameLayers.EnemyXuyen;
    }

    /// <summary>Looks round for the hero when he has landed.</summary>
    public void ChemSauLon() => LookAt(Hero.Transform.Position);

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
