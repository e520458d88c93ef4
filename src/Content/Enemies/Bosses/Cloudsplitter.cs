namespace Duskfable.Content;

/// <summary>Cloudsplitter, who works by order. He strikes from afar, and then needs four seconds.</summary>
internal static class Cloudsplitter
{
    private const float Width = 1.9f;
    private const float Height = 6;
    private const float WheelAcross = 2.4f;

    private static readonly AnimatorController Moves = BossKit.Moves("cloudsplitter", "Combo2", "Combo3", "Combo5", "Skill2");

    public static Entity Build()
    {
        var storm = new Enemy_Rajin
        {
            healthBase = 1130, damageBase = 15, attackDistance = 11, attackRange = 4.8f, wallGap = 3,
            Combo2 = { seconds = 3.4f, dash = (7, 0.35f), dashSmall = (8, 0.2f), stopsAtHero = true },
            Combo3 = { seconds = 2.6f, dash = (2, 0.35f), stopsAtHero = true },
            Combo5 = { seconds = 2.8f, dash = (14, 0.35f), dashSmall = (8, 0.2f), stopsAtHero = true },
            Skill2 = { seconds = 2.8f, dash = (22, 0.22f), stopsAtHero = true },
            positions = [new(1, 2, 0), new(1.2f, 1.8f, 0), new(1, 2.2f, 0), new(1.2f, 2, 0), new(1, 1.8f, 0), new(1.4f, 2, 0)],
            angles = [default, new(0, 0, -25), default, new(0, 0, 20), new(0, 0, -25), default],
            xoayRiuAudio = AudioClip.Get("axe-swing"), danhVaoDat = AudioClip.Get("boss-slam"), xoaytrenKhong = AudioClip.Get("sword-spin"),
            danhVaoDat2 = AudioClip.Get("lightning-strike"), chongChuy = AudioClip.Get("sword-plant"), kickAudio = AudioClip.Get("boss-swing"),
            audioCombo2 = AudioClip.Takes("boss-swing"),
        };
        var root = BossKit.Build(storm, "cloud-splitter", Moves, Width, Height);
        storm.LetTalk("cloud-splitter", "storm", 392, "Cloudsplitter", seatedHeight: 5);
        storm.slash = [Slash(storm), Slash(storm), Slash(storm), Slash(storm)];
        // His kick drives the air before it.
        storm.Combo2.box = storm.TraceWay("cloud-slash", (2.2f, 1.1f, 0.35f), (3.3f, 1.1f, 0.42f), (4.4f, 1.1f, 0.5f)).With(new StaysStruck());
        // One turns before him, one over his head: whoever jumps then is caught.
        storm.XoayParticle = [Wheel(storm, 5, 1.6f), Wheel(storm, 0.5f, 6.6f, 4)];
        storm.spikes2 = BossKit.AtFeet(root, BossKit.Rising("cloud-spikes", 2.6f, 2.8f, "lightning-strike", warned: 0.6f));
        storm.attackCircle = storm.Blade("cloud-ring", 0, 0, 3.6f, 3.6f, 0);
        storm.rootx = storm.Ahead(0, 3.4f).Entity;

        storm.Warn("Combo2", "cloud-kick", 0, 1, 5.5f, strike: 0, seconds: 0.7f);
        for (var strike = 1; strike < 4; strike++)
            storm.Warn("Combo2", "cock-wave", -0.1f, 1.9f, 4, strike: strike, lunge: storm.Combo2.dash, seconds: 0.8f);
        storm.Warn("Combo2", "cock-wave", -0.1f, 1.9f, 4.5f, strike: 4, lunge: storm.Combo2.dashSmall);
        storm.Warn("Combo3", "cloud-wheel", 5, 1.6f, strike: 0);
        storm.Warn("Combo3", "cloud-wheel", 0.5f, 6.6f, strike: 1).Scale = new Vector3(4 / WheelAcross);
        storm.Warn("Combo5", "cock-wave", 0.5f, 1.9f, 8, strike: 0);
        storm.Warn("Combo5", "cock-wave", -0.1f, 1.9f, 4, strike: 1, lunge: storm.Combo5.dashSmall);
        storm.Warn("Combo5", "cock-wave", -0.1f, 1.9f, 4, strike: 2);
        storm.Warn("Skill2", "cloud-ring", 0, 3.4f, strike: 0, lunge: storm.Skill2.dash);
        storm.Warn("Skill2", "cloud-spikes", 2, 0, strike: 1, lunge: storm.Skill2.dash, seconds: 0.9f);
        storm.StrikesAbove("Combo2", "cloud-ring", strike: 4);
        storm.StrikesAbove("Combo5", "cloud-ring", strike: 2);
        return root;
    }

    private static Entity Slash(Enemy_Rajin storm) => storm.Blade("cloud-slash", 0, 0, 3, 3.6f, 0.16f, 0.8f).Weighing(0.95f);

    private static Entity Wheel(Enemy_Rajin storm, float x, float y, float across = WheelAcross)
    {
        var wheel = storm.Blade("cloud-wheel", x, y, across, across, 0.7f);
        wheel.Child(0).Transform.Scale = new Vector3(across / WheelAcross);
        wheel.Child(0).With(new AutoRotator { RotationSpeed = -900 });
        return wheel;
    }
}
