namespace Duskfable.Content;

/// <summary>Heaven's Uncle, a toad with a pestle. He leaps to where one stands, and stays there for a moment.</summary>
internal static class Uncle
{
    private const float Width = 3.2f;
    private const float Height = 4.4f;
    private const float Reach = 13;

    private static readonly Vector3[] Turned = [default, new(0, 0, -40), default, default];

    // Nothing but his pestle ends his charge.
    private static readonly AnimatorController Moves =
        new AnimatorController("uncle", BossKit.Moves("boss", "Combo2", "Combo3", "Combo4", "Combo5", "Jump")).Once("ChargeSkillChung", "charge");

    public static Entity Build()
    {
        var toad = new Enemy_BossCamChuy
        {
            healthBase = 1100, damageBase = 15.3f, cutForce = 1.1f, attackRange = Reach, meleeSkillRange = 5,
            Combo2 = { seconds = 2.7f, dash = (7, 0.35f), dashSmall = (5, 0.2f), stopsAtHero = true },
            Combo3 = { seconds = 2.2f, dash = (6, 0.35f), stopsAtHero = true },
            // Before his last blow he has turned a moment ago.
            Combo4 = { seconds = 2.8f, dash = (6, 0.25f), stopsAtHero = true, turnsAtDash = false },
            Combo5 = { seconds = 2.5f }, Leap = { seconds = 2.5f, dash = (14, 0.58f), stopsAtHero = true },
            angles = Turned, anglesLeft = Turned,
            skillList = [CamChuySkill.Combo2, CamChuySkill.Combo3, CamChuySkill.Combo4, CamChuySkill.Combo5],
            combo3ColliderSpike = BossKit.Rising("toad-spike", 2, 2.1f, "spikes", warned: 0.45f).Weighing(1.1f),
            spikeDenVFX = BossKit.Rising("toad-field", 5.2f, 1.3f, "spikes"),
            rockVfx = BossKit.Stones(10),
        };
        var root = BossKit.Build(toad, "toad-uncle", Moves, Width, Height);
        toad.slashFX = [Slash(toad), Slash(toad), Slash(toad), Slash(toad)];
        toad.combo3SpawnPosition = toad.Ahead(1.3f, 0);
        // Behind him, where one is safe from all his other blows.
        toad.combo4SpawnPosition = toad.Ahead(-3.2f, 1);
        toad.combo2ColliderXoayChuy = toad.HitBox(0.4f, 1.8f, 4, 3, 0.6f).Entity;
        toad.combo2ColliderXoayChuy.Need<EnemyColliderDamage>().attackTime = 0.6f;
        toad.combo2ColliderVFX = toad.Trace("toad-spin", 0.4f, 2.1f);
        toad.combo2ColliderVFX.Need<EnemyColliderDamage>().activeFalseTime = 0.6f;
        toad.combo2ColliderVFX.Child(0).With(new AutoRotator { RotationSpeed = -1080 });
        toad.Leap.box = toad.TraceWay("toad-field", (4.6f, 0, 1), (10.2f, 0, 1));
        toad.colliderMeleeCombo5 = toad.HitBox(1.4f, 1.2f, 2.4f, 2, 0.3f).Entity;

        // All that he whirls through.
        toad.Warn("Combo2", "judge-wave", -1.6f, 1.8f, 4 + toad.Combo2.dashSmall.Speed * toad.Combo2.dashSmall.Seconds, lunge: toad.Combo2.dash, seconds: 0.75f);
        for (var strike = 0; strike < 4; strike++)
            toad.Warn("Combo4", "judge-wave", -0.1f, 1.8f, 4, strike: strike, lunge: toad.Combo4.dash);
        toad.Warn("Combo5", "toad-quake", 0.2f, 1.2f, 2.6f);
        toad.Warn("Jump", "toad-quake", 0.5f, 1, Reach, lunge: toad.Leap.dash, seconds: 1.1f);
        toad.StrikesAbove("Combo2", "toad-spin");
        toad.StrikesAbove("Combo3", "toad-spin");
        toad.StrikesAbove("Combo4", "toad-spin", strike: 3);
        toad.StrikesAbove("Combo5", "toad-spin");
        return root;
    }

    private static Entity Slash(Enemy_BossCamChuy toad) => toad.Blade("toad-slash", 1.4f, 1.7f, 3.6f, 3.2f, 0.18f, 0.5f).Weighing(0.9f);
}
