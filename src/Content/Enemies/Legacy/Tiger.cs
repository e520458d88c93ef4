namespace Duskfable.Content;

/// <summary>Captain Stripes, who has cousins everywhere. He roars, leaps past whom he means to catch, and shows him his back.</summary>
internal static class Tiger
{
    private const float Width = 2.2f;
    private const float Height = 5.4f;
    private const float Foot = 2.1f;
    private const float Spin = 3.2f;
    private const float MarkAcross = 6.25f;

    private static readonly AnimatorController Moves = BossKit.Moves("tiger", "Attack0", "Attack1", "Attack2");

    public static Entity Build()
    {
        var tiger = new Boss1
        {
            // A blow is half of what a newcomer has. His health counts for what is thrown at him, and his hits for a blade.
            healthBase = 1500, damageBase = 22.9f, hp = 600, slashHits = 4, spinSoundDelay = 0.93f,
            Slash = { seconds = 1.85f, reach = 4, times = 2 }, Pounce = { seconds = 3.7f, reach = 10, dash = (20, 0.6f) }, Spin = { seconds = 2.65f, dash = (-16, 0.35f) },
            ClipKiemCamDat = AudioClip.Takes("sword-plant"), ClipKiemXoay = AudioClip.Get("sword-spin"),
        };
        var root = LegacyKit.Build(tiger, "tiger-captain", Moves, Width, Height);
        tiger.LetSpeak("blade");
        tiger.Slash.box = tiger.Trace("tiger-slash", 3.2f, 1.8f);
        var foot = tiger.HitBox(Foot, 1, new CircleCollider { Radius = 0.7f });
        foot.isNgaNgua = true;
        tiger.kickBox = foot.Entity.Holding(BossKit.Picture("tiger-kick"));
        tiger.meleePos = foot.Transform;
        var blade = tiger.HitBox(0, Spin, new CircleCollider { Radius = Spin }, 0.35f);
        blade.cause = "Xien";
        tiger.spinBox = blade.Entity.Holding(Cut(1), Cut(-1));
        tiger.BVPaticle = tiger.Ward("Attack1");

        tiger.Warn("Attack0", "general-cut", 0, 1, 5.5f, seconds: 0.7f);
        tiger.Warn("Attack1", "tiger-kick", Foot, 1, 12.5f, "Dash", seconds: 0.7f);
        // The same circle as that of a bomb.
        tiger.Warn("Attack2", "bomb", 0, Spin, seconds: 1.2f).Scale = new Vector3(2 * Spin / MarkAcross);
        return root;
    }

    /// <summary>To one side of him, as far as the spin reaches.</summary>
    private static Entity Cut(int side)
    {
        const float width = 2.4f;
        var picture = BossKit.Picture("tiger-slash");
        picture.Transform.LocalPosition = new Vector3(side * (Spin - width), 0, 0);
        picture.Transform.LocalAngles = new Vector3(0, side < 0 ? 180 : 0, 0);
        return picture;
    }
}
