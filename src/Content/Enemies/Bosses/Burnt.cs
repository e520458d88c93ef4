namespace Duskfable.Content;

/// <summary>The Burnt Act, which learnt its lines in the fire. It burns the floor in stripes: stand between them, best close to it.</summary>
internal static class Burnt
{
    private const float Width = 1.8f;
    private const float Height = 5.4f;
    /// <summary>So that one can leap over it.</summary>
    private const float LowWave = 0.7f;
    /// <summary>Where the masks come up, ahead of its feet: before the hero's blade, which doesn't reach what comes down on his head.</summary>
    private static readonly Vector2 Masks = new(2, 1.6f);

    private static readonly AnimatorController Moves = BossKit.Moves("burnt", "Fire", "Spin", "Slash", "Summon", "Dash");

    public static Entity Build()
    {
        var act = new Enemy_BossLua
        {
            healthBase = 1400, damageBase = 15.2f, attackDistance = 20, attackRange = 8,
            GroundFire = { seconds = 2.2f, pause = 8 }, ChemXoay = { seconds = 2.95f, reach = 2.6f },
            BackSlash = { seconds = 1.5f, dash = (5, 0.35f) }, GoiDauLau = { seconds = 2.4f }, DashLua = { reach = 14, dash = (26, 0.4f) },
            daulauSummon = Mask(), horizontalFire = Floor(), nguaParticle = BossKit.Running("burnt-wave", 9, 0.7f, 1.2f, 2, 1.1f, LowWave),
            dashLuaVFX = ThingKit.Stream(ParticleLooks.Embers, 90),
        };
        var root = BossKit.Build(act, "burnt-act", Moves, Width, Height);
        act.summonPoint = act.Ahead(Masks.X, Masks.Y);
        BossKit.AtFeet(root, act.horizontalFire);
        act.ChemXoay.box = act.Blade("burnt-spin", 0, 2.2f, 4.2f, 3.8f, 0.8f);
        act.ChemXoay.box.Child(0).With(new AutoRotator { RotationSpeed = -900 });
        act.DashLua.box = act.Blade("burnt-trail", 0.4f, 0.9f, 2.6f, 1.4f, 0);
        act.animator.Entity.Holding(ThingKit.Place("trail", -0.6f, 1).With(act.dashLuaVFX), act.nguaParticle);
        act.nguaParticle.Active = false;
        act.nguaParticle.Transform.LocalPosition = new Vector3(2.6f, 0, 0);

        act.Warn("Spin", "burnt-spin", 0, 2.2f, moment: "EnableCollider", seconds: 0.8f);
        act.Warn("Slash", "burnt-wave", 2, 1.1f, 8).Scale = new Vector3(1, LowWave, 1);
        // Before its body, which bends over them.
        act.Warn("Summon", "burnt-mask", Masks.X, Masks.Y).Entity.GetDown<SpriteRenderer>()!.Order = WorldOrder.EnemyShots - 1;
        act.Warn("Dash", "burnt-trail", 0.5f, 0.9f, 12, "EnableCollider");
        act.StrikesAbove("Slash", "burnt-spin");
        act.StrikesAbove("Spin", "burnt-spin", "EnableCollider");
        return root;
    }

    /// <summary>Four stripes of fire; the outer ones catch a little later.</summary>
    private static Entity Floor()
    {
        const float near = 6.4f;
        const float far = 12;
        return new Entity("burning floor").With(new AutoPooling { ExistTime = 6.5f })
            .Holding(Stripe(near, 0.7f), Stripe(-near, 0.7f), Stripe(far, 1), Stripe(-far, 1));
    }

    private static Entity Stripe(float x, float warned)
    {
        var stripe = BossKit.Rising("burnt-row", 2.8f, 1.2f, "fire-wave", warned, stays: 4.4f);
        var flames = stripe.Need<EnemyColliderDamage>();
        (flames.activeFalseTime, flames.attackTime) = (0, 0.5f);
        stripe.Find("rising/picture")!.With(new Flicker());
        // Whoever stands between them isn't in the flames.
        foreach (var part in (ReadOnlySpan<string>)["rising", "omen"])
            stripe.Find(part)!.Transform.Scale = new Vector3(0.8f, 1, 1);
        stripe.Transform.LocalPosition = new Vector3(x, 0, 0);
        return stripe.Holding(ThingKit.Place("embers", 0, 0.6f).With(ThingKit.Stream(ParticleLooks.Embers, 8)));
    }

    /// <summary>A mask that got away from the wardrobe.</summary>
    private static Entity Mask()
    {
        var mask = Prefabs.Build("enemies/skull")!;
        mask.Need<EnemySkull>().isSummonByBoss = true;
        return mask;
    }
}
