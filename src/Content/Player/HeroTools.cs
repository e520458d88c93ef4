namespace Duskfable.Content;

/// <summary>What serves the hero in every stage: his numbers, his throws, and what his abilities bring.</summary>
public static class HeroTools
{
    public static void Register()
    {
        Weapons.Register();
        ElementEffects.Register();
        Ragdolls.Register();
        Corpse.Register();
        Clones.Register();
        Pets.Register();
    }

    /// <summary>Strength of a common foe over the campaign's sixty stages: as much as the hero has gained by then.</summary>
    public static CurveManager Curves() => new()
    {
        leveHpCurve = DataFiles.CurveOf(nameof(CurveManager.leveHpCurve)),
        levelDamageCurve = DataFiles.CurveOf(nameof(CurveManager.levelDamageCurve)),
        evasionCurve = DataFiles.CurveOf(nameof(CurveManager.evasionCurve)),
    };

    /// <summary>The ring around him while he is protected. It waits out of sight.</summary>
    public static Entity Ring()
    {
        var sparkles = new ParticleSystem
        {
            Look = ParticleLooks.Sparkles with { Area = new Vector2(2.4f, 2.6f) }, Rate = 14, Loop = true, PlayOnStart = false, Order = WorldOrder.Effects + 1,
        };
        return new Entity("Ring") { Transform = { Position = new Vector3(100, 100, 0) } }.With(sparkles, new VongBaoVe { particleCyrcle = sparkles }).Holding(
            new Entity("ward").With(new SpriteRenderer { Sprite = Assets.Get<Sprite>("effects/ward"), Order = WorldOrder.Effects }, new AutoRotator { RotationSpeed = 50 }));
    }

    /// <summary>Torn red paper around the whole screen when he is hurt.</summary>
    public static Entity Flash()
    {
        var flash = Kit.Box("flash").Filling().Hidden().With(new Image { Sprite = Assets.Get<Sprite>("screens/hurt") });
        return Kit.Screen("HurtFlash", ScreenLayer.Hurt, flash).With(new HitFeedback { screenFlash = flash.Need<Image>() });
    }

    /// <summary>From the third chapter on his shadows throw.</summary>
    public static Entity Build(int stage) => new Entity("HeroTools").With(
        new CharacterStatsInGame(),
        new PlayerShoot
        {
            bulletPrefab = [.. Weapons.Thrown.Select(Prefabs.Get)],
            blastChillingRadius = ElementLooks.BlastRadius, blastNormalRadius = ElementLooks.BlastRadius,
        },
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
            spinWheel = Weapons.Wheels,
            cloneNormal = Prefabs.Get(stage > 30 ? Clones.Thrower : Clones.Shadow),
            cloneWukong = Prefabs.Get(Clones.MonkeyKing),
        });
}
