namespace Duskfable.Content;

/// <summary>King Weathercock, who has eight weathers. At the last blow he moults, and is whole again, in gold.</summary>
internal static class Weathercock
{
    private const float Width = 1.9f;
    private const float Height = 5.4f;
    private const float Strike = -2;
    /// <summary>So that one can leap over it.</summary>
    private const float LowWave = 0.6f;

    private static readonly AnimatorController Moves =
        BossKit.Moves("weathercock", "Skill1", "Skill2", "Skill3", "Skill4", "Skill5", "Skill6", "Skill7", "Skill8", "Rung");

    public static Entity Build()
    {
        var cock = new Enemy_BossZeus
        {
            healthBase = 610, damageBase = 12.9f, attackDistance = 25, skillRange = 14, volleyHurtsOnce = true,
            LightningDash = { seconds = 2.1f, dash = (22, 0.5f), stopsAtHero = true },
            LightningXoay = { seconds = 3.1f, reach = 5, dash = (4, 0.5f), stopsAtHero = true },
            LightingShock = { seconds = 2.2f }, LightningBackslash = { seconds = 1.4f, dash = (4, 0.35f), stopsAtHero = true }, FieryExplosion = { seconds = 2.6f },
            GoiSet3Lan = { seconds = 2.8f }, LightningExplosion = { seconds = 2.4f }, LightningThunderBlade = { seconds = 2.1f }, TuLac = { seconds = 4 },
            slashLighting = BossKit.Running("cock-wave", 9, 1, 1.2f, 1.7f, -0.1f, LowWave).Weighing(0.8f),
            thunderBladeVfx = BossKit.Shot(new SpamDanZeus { speed = 15, force = 0.9f }, "cock-vane", 1),
            explosionVFX = BossKit.Shot(new SpamDanMuiTen { speed = 9, lifeSeconds = 1.6f, force = 0.18f }, "cock-bolt", 0.8f),
            lightingStrike = BossKit.Rising("cock-strike", 1.6f, 8.6f, "lightning-strike", warned: 0.8f, stays: 0.2f).Weighing(1.1f).Lifted(Strike),
            fieryExplosion = BossKit.Rising("cock-blaze", 2.8f, 2.6f, "fire-wave", stays: 0.3f), distanceNo = 4.5f, tongDanExplosion = 4,
            vang = Gold(),
        };
        var root = BossKit.Build(cock, "weathercock", Moves, Width, Height);
        cock.animator.Entity.Holding(cock.fieryExplosion);
        cock.fieryExplosion.Active = false;
        cock.fieryExplosion.Transform.LocalPosition = new Vector3(3, 0, 0);
        cock.SkillLighting3 = Lightning(cock);
        cock.LightningDash.box = cock.HitBox(1.2f, 1, 3, 1.6f, cock.LightningDash.dash.Seconds).Entity;
        cock.dashLighting = cock.Trace("cock-trail", 0.4f, 1.1f);
        cock.dashLighting.Need<EnemyColliderDamage>().activeFalseTime = cock.LightningDash.dash.Seconds;
        cock.spinXoayVang = cock.Blade("cock-spin", 0, 1.2f, 4.4f, 2, 0.6f);
        cock.explosionZoneVFX = cock.Blade("cock-zone", 0, 2.2f, 3.8f, 3.8f, 0.3f).Weighing(0.2f);
        cock.handLightExplosion = cock.Trace("cock-flash", 2.3f, 6.6f);

        cock.Warn("Skill2", "cock-trail", 0.5f, 1, 13, "EnableCollider");
        // All that he whirls through.
        cock.Warn("Skill3", "cock-wave", -2.2f, 1.6f, 4.4f + cock.LightningXoay.dash.Speed * cock.LightningXoay.dash.Seconds, seconds: 1);
        cock.Warn("Skill4", "cock-wave", -0.5f, 1, 10).Scale = new Vector3(1, LowWave, 1);
        cock.summonPoint = Hand(cock);
        cock.Warn("Skill6", "cock-zone", 0, 2.2f);
        cock.Warn("Skill6", "cock-bolt", 1, 1, 13);
        cock.Warn("Skill6", "cock-bolt", -1, 1, -13);

        cock.StrikesAbove("Skill4", "cock-zone");
        cock.tuVFX = Feathers(cock, 12, true);
        cock.tuVFX2 = Feathers(cock, 40, false);
        cock.tuVFXSystem = [cock.tuVFX.Need<ParticleSystem>()];
        return root;
    }

    /// <summary>Three columns of lightning ahead of him: one may stand between them.</summary>
    private static Entity Lightning(Enemy_BossZeus cock)
    {
        const float first = 2;
        const float apart = 3.6f;
        const float width = 1.8f;
        const float height = 5;
        var columns = cock.HitBox(first, height / 2, width, height, 0.35f).Entity;
        for (var i = 0; i < 3; i++)
        {
            var x = i * apart;
            if (i > 0)
                columns.With(new BoxCollider { Size = new Vector2(width, height), Offset = new Vector2(x, 0), Trigger = true });
            var column = BossKit.Picture("cock-column");
            column.Transform.LocalPosition = new Vector3(x, -height / 2, 0);
            columns.Holding(column);
            cock.Warn("Skill1", "cock-column", first + x, 0).Scale = new Vector3(0.8f, 1.2f, 1);
        }
        return columns;
    }

    /// <summary>The hand that hurls the vanes; three lines show where they will fly.</summary>
    private static Entity Hand(Enemy_BossZeus cock)
    {
        const float way = 11;
        const float spread = 15;
        var hand = cock.Ahead(2, 3).Entity;
        for (var beside = -spread; beside <= spread; beside += spread)
            cock.WarnShot(hand, "Skill5", "cock-vane", way, beside);
        return hand;
    }

    private static Entity Feathers(Enemy_BossZeus cock, float rate, bool loops)
    {
        var feathers = loops ? ThingKit.Stream(Moulting, rate) : EffectPrefabs.Burst(Moulting, (int)rate);
        var place = ThingKit.Place("feathers", 0, 3).Hidden().With(feathers);
        cock.animator.Entity.Holding(place);
        return place;
    }

    private static readonly ParticleLook Moulting = ParticleLooks.Scraps with { Shapes = ["bosses/cock-moult"], Tints = [Color.White], Size = (0.5f, 0.9f) };

    private static Material Gold()
    {
        var gold = new Material { Name = "gold" };
        gold.Set("_EmissionColor", StageColours.Gold);
        return gold;
    }
}
