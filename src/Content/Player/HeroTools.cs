namespace Duskfable.Content;

/// <summary>What serves the hero in every stage: his numbers, his throws, and what his abilities bring.</summary>
public static class HeroTools
{
    public static void Register()
    {
        Weapons.Register();
        ElementEffects.Register();
    }

    /// <summary>Over the campaign's sixty stages.</summary>
    public static Entity Curves() => new Entity("Curves").With(new CurveManager
    {
        leveHpCurve = Curve.Straight((1, 1), (15, 4), (30, 9), (45, 16), (60, 25)),
        levelDamageCurve = Curve.Straight((1, 1), (15, 2.4f), (30, 4.4f), (45, 7), (60, 10)),
        evasionCurve = Curve.Straight((1, 1), (60, 1.5f)),
    });

    public static Entity Build() => new Entity("HeroTools").With(
        new CharacterStatsInGame(),
        new PlayerShoot { bulletPrefab = [.. Weapons.Thrown.Select(Prefabs.Get)] },
        new SwordManager { elementalList = [.. Enum.GetValues<Elemental>()] },
        new PrefabManager
        {
            boltParticle = Prefabs.Get("elements/bolt"),
            boltImpact = Prefabs.Get("elements/bolt-hit"),
            darkParticle = Prefabs.Get("elements/dark-burst"),
            darkparticleBeforeHit = Prefabs.Get("elements/dark-mark"),
            burnParticle = Prefabs.Get("elements/burn"),
            poisonParticle = Prefabs.Get("elements/poison"),
            iceParticle = Prefabs.Get("elements/ice"),
            normalBlastParticle = Prefabs.Get("elements/blast"),
            chillingBlastParticle = Prefabs.Get("elements/chill"),
            fireSword = Prefabs.Get("weapons/sword-fire"),
            boltSword = Prefabs.Get("weapons/sword-bolt"),
            freezeSword = Prefabs.Get("weapons/sword-freeze"),
            poisonSword = Prefabs.Get("weapons/sword-poison"),
            darkSword = Prefabs.Get("weapons/sword-dark"),
        });
}
