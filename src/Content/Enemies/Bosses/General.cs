namespace Duskfable.Content;

/// <summary>The Hollow General, armour at its post. He has what the hero has: dash, leap and blade. The fourth cut comes from below.</summary>
internal static class General
{
    private const float Width = 2.1f;
    private const float Height = 6.4f;
    private const float Reach = 4;

    private static readonly AnimatorController Moves = BossKit.Moves("general", "Dash", "Skill", "NhayDap", "Attack");

    public static Entity Build()
    {
        var general = new Enemy_BossSamurai
        {
            healthBase = 900, damageBase = 14.2f, cutForce = 0.85f, attackDistance = Reach, visionDistance = 18,
            ComboChem = { seconds = 3.02f, dashSmall = (6, 0.15f) }, dashSpeedJump = 4, Draw = { seconds = 2.3f, dash = (14, 0.3f) },
            Nhay = { seconds = 1.8f }, dashSpeedNhay = 36, dashDurationNhay = 0.5f, NhayDap = { seconds = 2.7f, dash = (12, 0.6f) },
            spikeNhayDap = BossKit.Rising("general-banner", 1.4f, 3.6f, "spikes", warned: 0.4f), redWave = Wave(),
            chemAudio = AudioClip.Takes("boss-swing"), skillDapAudio = AudioClip.Get("sword-plant"), xoayAudio = AudioClip.Get("sword-spin"),
            dapNoAudio = AudioClip.Get("boss-slam"), WaveChocAudio = AudioClip.Get("wave-cut"),
        };
        var root = BossKit.Build(general, "hollow-general", Moves, Width, Height);
        general.LetTalk("hollow-general", "lord", 291, "HollowGeneral", seatedHeight: 6.6f);
        // The wave begins where the thrust ends: nobody is struck by both.
        general.redWavePosition = general.Ahead(7, 0);
        general.spikeNhayDapPosition = general.Ahead(4.5f, 0);
        general.spikeAttack = Blades(general, "general-blades", 4, 2.6f, 2.3f).Weighing(1.1f);
        general.spikeJump = Blades(general, "general-landing", 0, 5, 1.4f).Weighing(1.1f);
        general.chocAttack = general.Blade("general-thrust", 0.8f, 1.2f, 4.6f, 0.9f, ahead: 2.5f);
        // In the air he is only in the way of who leaps, too.
        general.colliderNhay = general.HitBox(0, 4, 1.6f, 1.6f, 0.5f).Entity.Weighing(0.45f);
        general.redWaveCollider = general.redWave;
        general.SwordRedSlash1 = general.SwordRedSlash2 =
            [Cut(general, 2.2f), Cut(general, 2.4f, 25), Cut(general, 2.2f, -10)];

        general.Warn("Dash", "general-thrust", 0.8f, 1.2f, 16);
        for (var strike = 0; strike < 3; strike++)
            general.Warn("Attack", "general-cut", 0, 1, Reach + 2.1f, strike: strike);
        general.Warn("Attack", "general-blades", 4, 0, strike: 3);
        general.Warn("Skill", "general-landing", 0, 0, moment: "EnableCollider", leaps: true, seconds: 0.9f).Entity.Need<BlowOmen>().leapsAtHero = true;
        general.Warn("NhayDap", "general-landing", 0, 0, moment: "EnableCollider", lunge: general.NhayDap.dash, seconds: 0.9f);
        general.StrikesAbove("Attack", "general-banner", strike: 1);
        general.StrikesAbove("Attack", "general-banner", strike: 3);
        general.StrikesAbove("Dash", "general-banner");
        return root;
    }

    private static Entity Cut(Enemy_BossSamurai general, float y, float turned = 0) =>
        general.Trace("general-slash", 2.9f, y, turned).With(new StaysStruck());

    private static Entity Blades(Enemy_BossSamurai general, string name, float x, float width, float height)
    {
        var blades = BossKit.Rising(name, width, height, "spikes", warned: 0);
        blades.Active = false;
        blades.Transform.LocalPosition = new Vector3(x, 0, 0);
        general.animator.Entity.Holding(blades);
        return blades;
    }

    /// <summary>Runs ahead of his sword.</summary>
    private static Entity Wave()
    {
        var box = new EnemyColliderDamage { attackTime = EnemyKit.BetweenHits, activeFalseTime = 1.1f };
        return new Entity("wave") { Active = false, Layer = GameLayers.EnemyHit }
            .With(new DanBell { isBayNgang = true, isAttack = false, speed = 12 }, box,
                new BoxCollider { Size = new Vector2(1.4f, 3), Offset = new Vector2(0, 1.5f), Trigger = true })
            .Holding(ThingKit.Place("middle", 0, 1.6f).Holding(BossKit.Picture("general-wave")));
    }
}
