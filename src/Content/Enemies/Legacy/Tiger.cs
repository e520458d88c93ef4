namespace Duskfable.Content;

/// <summary>Captain Stripes, who has cousins everywhere. He roars, leaps past whom he means to catch, and shows him his back.</summary>
internal static class Tiger
{
    private const float Width = 2.2f;
    private const float Height = 5.4f;
    private const float Foot = 2.1f;
    private const float Spin = 3.6f;
    private const float MarkAcross = 6.25f;

    private static readonly AnimatorController Moves = LegacyKit.Moves("tiger", 3, "kiemcam");

    public static Entity Build()
    {
        var tiger = new Boss1
        {
            healthBase = 550, damageBase = 21, hp = 500, BvTime = 0.4f,
            attackDistance = [4, 10, 2], attackingTime = [1.95f, 3.3f, 2.2f], cutForce = 0.6f, KickSpeed = 20, kickFameOrigin = 22,
            ClipKiemCamDat = AudioClip.Takes("sword-plant"), ClipKiemXoay = AudioClip.Get("sword-spin"),
        };
        var root = LegacyKit.Build(tiger, "tiger-captain", Moves, Width, Height, new Boss1Animation { mainScript = tiger });
        tiger.LetSpeak("blade");
        tiger.ChemFxObj = tiger.Trace("tiger-slash", 3.2f, 1.8f);
        tiger.meleePos = tiger.HitBox(Foot, 1, new CircleCollider { Radius = 0.7f });
        tiger.meleePos.isNgaNgua = true;
        tiger.meleePos.Entity.Holding(BossKit.Picture("tiger-kick"));
        tiger.spinBox = tiger.HitBox(0, Spin, new CircleCollider { Radius = Spin }, 0.35f).Entity.Holding(
            BossKit.Picture("tiger-slash"), Turned(BossKit.Picture("tiger-slash")));
        tiger.spinBox.Weighing(1.7f);
        tiger.BVPaticle = tiger.Ward("Attack1");

        tiger.Warn("Attack0", "general-cut", 0, 1, 5.5f, "Chem");
        tiger.Warn("Attack1", "tiger-kick", Foot, 1, 10, "Kick", seconds: 0.9f);
        tiger.Warn("Attack1", "general-cut", 0, 1, 4.5f, "Chem");
        // The same circle as that of a bomb.
        tiger.Warn("Attack2", "bomb", 0, Spin, moment: "Chem", seconds: 0.9f).Scale = new Vector3(2 * Spin / MarkAcross);
        tiger.StrikesAbove("Attack2", "tiger-slash", "Chem");
        return root;
    }

    private static Entity Turned(Entity picture)
    {
        picture.Transform.LocalAngles = new Vector3(0, 180, 0);
        return picture;
    }
}
