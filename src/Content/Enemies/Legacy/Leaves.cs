namespace Duskfable.Content;

/// <summary>Left Leaf and Right Leaf, who are one gate. Each lets nobody by, and ploughs the road with himself.</summary>
internal static class Leaves
{
    private const float Width = 2.2f;
    private const float Height = 5.4f;
    private const float Reach = 3;
    private const float Downwards = -24;

    private static readonly AnimatorController Moves =
        BossKit.Moves("leaf", "Attack0", "Attack1", "Attack2", "Attack3", "BoKhien")
            .On("Ban", "Ban").On("Phun", "Phun").On("Chet", "Chet").On("CayDuong", "CayDuong").On("ThoiCay", "ThoiCay");

    /// <summary>He ploughs: leap the gate when it comes.</summary>
    public static Entity BuildLeft() =>
        Build(new Boss3 { healthBase = 880, damageBase = 24, hp = 560, PhunLuaCooldown = 14 }, "gate-left", "I was never locked.");

    /// <summary>He has half the ground, and burns all that he looks at: be behind him before that.</summary>
    public static Entity BuildRight()
    {
        const float flameSeconds = 2.7f;
        var leaf = new Boss4
        {
            healthBase = 880, damageBase = 20, hp = 700, LenKhienCooldown = 26, DayKhienTime = 1.8f, PhunLuaCooldown = 7, wallGap = 2.6f,
        };
        var root = Build(leaf, "gate-right", "I was never locked, either.");
        leaf.Flame.seconds = flameSeconds;
        return root;
    }

    private static Entity Build(Boss3 leaf, string figure, string taunt)
    {
        leaf.BvTime = 1;
        leaf.slashHits = 5;
        leaf.aims = true;
        // Time to get over him.
        leaf.turnSeconds = 0.6f;
        (leaf.Butt.seconds, leaf.Gun.seconds, leaf.Shield.seconds, leaf.Flame.seconds) = (1.8f, 1.8f, 1.5f, 3.45f);
        // Also whoever hangs over his head is within it.
        leaf.Butt.reach = Reach + 3;
        leaf.boKhienDelay = 1.4f;
        leaf.cuoideuclip = AudioClip.Get("laugh");
        leaf.muiTen = BossKit.Shot(new SpamDanMuiTen { force = 0.6f }, "gate-stud", 0.5f);

        var effects = new Boss3Animation
        {
            mainScript = leaf, audiodatda1 = Rolling("scrape"), audiodatda2 = Rolling("wheel-roll"),
            audioPhunlua = new AudioSource(), phunluaclip = AudioClip.Takes("fire-breath-start"),
        };
        leaf.relay = effects;
        var root = LegacyKit.Build(leaf, figure, Moves, Width, Height);
        // Half of that he ploughs beyond the hero before he turns.
        leaf.patrolRank = 12;
        leaf.LetSpeak("ogre");
        leaf.Butt.box = leaf.TraceWay("gate-slash", (2.4f, 1.8f, 1), (4.1f, 1.3f, 0.7f), (5.8f, 1.1f, 0.6f));
        leaf.gate = leaf.HitBox(1.4f, 1.1f, 2.2f, 2.2f).Entity;
        leaf.luaSat1 = leaf.HitBox(2.3f, 1.6f, 4.4f, 2.8f).Entity;
        leaf.luaSat2 = leaf.HitBox(5.6f, 1.2f, 2.4f, 2.4f).Entity;
        leaf.luaphun = Hang(leaf, BossKit.Picture("gate-flame"), 1.9f, 3.4f, Downwards);
        effects.datda = Hang(leaf, BossKit.Picture("gate-dust"), 2.2f, 0);
        leaf.lua = leaf.Stream(ParticleLooks.Fire, 24, -1.5f, 0.6f);
        leaf.khungChat = Speech.Said(taunt, 3.2f);
        leaf.animator.Entity.With(effects, effects.audiodatda1, effects.audiodatda2, effects.audioPhunlua);
        root.Holding(leaf.khungChat);
        leaf.BVPaticle = leaf.Ward("Attack2");

        leaf.Warn("Attack0", "general-cut", 0, 1, Reach + 4.5f);
        leaf.GunHead = leaf.Warn("Attack1", "gate-stud", 4.1f, 3.7f, 14);
        leaf.Warn("Attack2", "general-cut", 0.3f, 1.1f, 10, "CayDuong", seconds: 0.9f);
        leaf.Warn("Attack3", "gate-flame", 0, 1.4f, 7, seconds: 1.2f);
        leaf.WarnWayBack("general-cut", 1.1f, 10, leaf.turnSeconds);
        leaf.StrikesAbove("Attack0", "gate-bomb");
        leaf.StrikesAbove("Attack1", "gate-bomb");
        leaf.StrikesAbove("Attack2", "gate-bomb", "CayDuong");
        leaf.StrikesAbove("Attack3", "gate-bomb");
        return root;
    }

    private static AudioSource Rolling(string sound) => new() { Clip = AudioClip.Get(sound), Loop = true };

    private static Entity Hang(Boss3 leaf, Entity picture, float x, float y, float turned = 0)
    {
        var place = ThingKit.Place("picture", x, y).Hidden().Holding(picture);
        place.Transform.LocalAngles = new Vector3(0, 0, turned);
        leaf.animator.Entity.Holding(place);
        return place;
    }
}
