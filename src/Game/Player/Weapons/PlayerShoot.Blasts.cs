namespace Duskfable.Game;

/// <summary>What elements do around an enemy that was hit.</summary>
public partial class PlayerShoot
{
    /// <summary>Squared: lightning jumps no farther.</summary>
    private const float FarthestBolt = 1000;
    private const int Swords = 5;
    private const float SecondsBetweenSwords = 0.15f;
    private const float SwordHeight = 4;
    private const int NormalBlastFactor = 3;

    public int targetMask = GameLayers.Enemies;
    public float ricochetRadius = 10, lightingSkillRadius = 8, blastChillingRadius = 3, blastNormalRadius = 3, darkAoeRadius = 3;
    /// <summary>A dark detonation spares whom the last one has hit, for so many seconds.</summary>
    public float darkTimeCoolDown = 1;
    public readonly List<Collider> hitColliders = [];

    /// <summary>Enemies whom the running blasts strike: one blast may set off another.</summary>
    private readonly List<EnemyBase> _around = [];

    private static readonly Action<EnemyBase> Chill = static enemy => enemy.ReceiveFreeze();
    private static readonly Action<EnemyBase> Blast = static enemy =>
        enemy.TakeDamageEffect(NormalBlastFactor * CharacterStatsInGame.Instance.GetPlayerDamage(), HudStyle.Trang);
    private static readonly Action<EnemyBase> Darken = static enemy =>
    {
        if (enemy.darkTimerHit > 0)
            return;
        enemy.TakeDamageEffect(CharacterStatsInGame.Instance.GetDarkDamage(), HudStyle.Dark);
        enemy.darkTimerHit = Instance!.darkTimeCoolDown;
    };

    // ---- lightning ----

    /// <summary>Lightning jumps from an enemy that a shot has hit to the next one.</summary>
    public void CalculateBoltAoe(Transform other)
    {
        if (Cards.isBulletBolt && NextForBolt(other) is { } next)
            LeadBolt(other, next);
    }

    /// <summary>The same from an enemy that the sword of lightning has hit.</summary>
    public void CalculateBoltSword(Transform other)
    {
        if (NextForBolt(other) is not { } next)
            return;
        AudioManager.Instance.PlayElementalVFX(Elemental_VFX.Lightning);
        LeadBolt(other, next);
    }

    /// <summary>It only shows there; but a gourd of poison bursts of it.</summary>
    private static void LeadBolt(Transform from, Transform to)
    {
        PrefabManager.Instance.SpawnBoltParticle(from, to);
        to.Get<TrapNo>()?.ReceiveBolt();
    }

    private Transform? NextForBolt(Transform struck)
    {
        if (!TakesBolt(struck))
            return null;
        Transform? nearest = null;
        var best = FarthestBolt;
        Physics.CircleAll(struck.Position.Flat(), lightingSkillRadius, hitColliders, targetMask | 1 << GameLayers.Trap);
        foreach (var collider in hitColliders)
        {
            var distance = Vector3.DistanceSquared(struck.Position, collider.Transform.Position);
            if (distance < best && collider.Transform != struck && TakesBolt(collider.Transform))
                (nearest, best) = (collider.Transform, distance);
        }
        return nearest;
    }

    /// <summary>Of traps only those that burst.</summary>
    private static bool TakesBolt(Transform thing) =>
        thing.Entity.Layer == GameLayers.Trap ? thing.Get<TrapNo>() is not null : thing.Get<EnemyBase>() is not { boltTimer: > 0 };

    // ---- blasts ----

    /// <summary>A dark mark has run out.</summary>
    public void CalculateDarkAoe(Transform t)
    {
        AudioManager.Instance.PlayElementalVFXToHon(Elemental_VFX.Dark);
        PrefabManager.Instance.SpawnDarkEffectParticle(t);
        StrikeAround(t, darkAoeRadius, Darken);
    }

    public void CalculateBlastChilling(Transform t)
    {
        PrefabManager.Instance.SpawnChillBlast(t);
        StrikeAround(t, blastChillingRadius, Chill);
    }

    public void CalculateBlastNormal(Transform t)
    {
        PrefabManager.Instance.SpawnNormalBlast(t);
        StrikeAround(t, blastNormalRadius, Blast);
    }

    private void StrikeAround(Transform centre, float radius, Action<EnemyBase> strike)
    {
        var first = _around.Count;
        Physics.CircleAll(centre.Position.Flat(), radius, hitColliders, targetMask);
        foreach (var collider in hitColliders)
            if (collider.Get<EnemyBase>() is { } enemy && _around.IndexOf(enemy, first) < 0)
                _around.Add(enemy);

        var end = _around.Count;
        for (var i = first; i < end; i++)
            if (_around[i] != null)
                strike(_around[i]);
        _around.RemoveRange(first, end - first);
    }

    // ---- swords ----

    /// <summary>A killed enemy sets free five swords of the element that the hero's equipment gives.</summary>
    public void Spawn5Sword(Vector3 p) => Run(FreeSwords(p));

    private static IEnumerator<Wait> FreeSwords(Vector3 p)
    {
        for (var i = 0; i < Swords; i++)
        {
            if (i > 0)
                yield return Wait.Seconds(SecondsBetweenSwords);
            if (WornSword() is { } sword)
                Pool.Spawn(sword, new Vector3(p.X, p.Y + SwordHeight, 0), Quaternion.Identity);
        }
    }

    private static Entity? WornSword()
    {
        var worn = CharacterStats.Instance;
        var swords = PrefabManager.Instance;
        return worn.extraSetSword ? swords.boltSword
            : worn.extraIceSword ? swords.freezeSword
            : worn.extraLuaSword ? swords.fireSword
            : worn.extraDarkSword ? swords.darkSword
            : worn.extraDocSword ? swords.poisonSword
            : null;
    }
}
