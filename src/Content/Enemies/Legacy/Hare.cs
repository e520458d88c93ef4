namespace Duskfable.Content;

/// <summary>The Moon Hare, who is homesick and in the way of nobody for long. Arrows come down where one has stood, cakes burst.</summary>
internal static class Hare
{
    private const float Width = 1.6f;
    private const float Height = 5;
    private const float Bow = 3.85f;
    private const float FallSeconds = 0.35f;

    private static readonly AnimatorController Moves = BossKit.Moves("hare", "Attack0", "Attack1", "Attack2", "Attack3", "Attack4");

    public static Entity Build()
    {
        var hare = new Boss2
        {
            healthBase = 880, damageBase = 26, hp = 620, BvTime = 1, slashHits = 10, aims = true,
            Shot = { seconds = 1.8f, reach = 14 }, Rain = { seconds = 2.7f }, Lob = { seconds = 1.8f },
            Hop = { seconds = 0.9f, dash = (-11, 0.4f) }, Leap = { seconds = 1.8f, dash = (-24, 0.4f) },
            muiTen = Arrow(), muiTenLenCao = Arrow(), CollRoiXuong = Cloudful().Weighing(1.25f), MuaTenCoolDown = 0.02f,
            LuuNo = LegacyKit.Bomb(new Boss2BomXanh { timeExplor = 1.5f, isMild = true }, "hare-cake", spins: true),
            LuuNo2 = LegacyKit.Bomb(new Boss2BomXanh { ExplorRadius = 2, timeExplor = 1.2f, isMild = true }, "hare-dumpling", spins: true), lucLuuNo = 9, lucLuuNo2 = 2,
        };
        var root = LegacyKit.Build(hare, "moon-hare", Moves, Width, Height);
        hare.LetSpeak("blade");
        hare.StartUp = hare.Ahead(1, 5.2f);
        hare.StartUp.LocalAngles = new Vector3(0, 0, 90);
        (hare.DirNemNo, hare.DirNemNo2) = (hare.Ahead(2.2f, 4.7f), hare.Ahead(0, 2));
        hare.BVPaticle = hare.Ward("Attack1");
        hare.GunHead = hare.Warn("Attack0", "hare-arrow", 2.4f, Bow, 14);
        hare.StrikesAbove("Attack0", "hare-cake", force: 1.25f);
        hare.StrikesAbove("Attack2", "hare-cake", force: 1.25f);
        hare.StrikesAbove("Attack4", "hare-cake", "Dash", force: 1.25f);
        return root;
    }

    /// <summary>A cloudful, which comes down all at once.</summary>
    private static Entity Cloudful()
    {
        var rain = BossKit.Rising("hare-rain", 3.8f, 5, "arrow");
        var fall = rain.GetDown<Sprout>(withInactive: true)!;
        fall.fallsFrom = 11;
        fall.riseSeconds = 0.4f;
        fall.staySeconds = 0.05f;
        fall.sinkSeconds = 0.1f;
        // Not before they are where one stands; until then it is announced.
        var box = rain.Need<EnemyColliderDamage>();
        box.delay += FallSeconds;
        box.disableTime = box.delay + 0.25f;
        rain.GetDown<Omen>()!.seconds += FallSeconds;
        return rain;
    }

    private static Entity Arrow() => BossKit.Shot(new Boss2MuiTenUp { speed = 16, force = 0.6f, isLight = true }, "hare-arrow", 0.9f);
}
