namespace Duskfable.Content;

/// <summary>The late guard: soldiers of bone.</summary>
internal static class Bones
{
    public static readonly Dictionary<string, Func<Entity>> Kinds = new()
    {
        ["bone-soldier"] = () => SoldierKit.Build<LinhXuongKiem, LinhXuongKiemAnimation>(
            new LinhXuongKiem { healthBase = 27, damageBase = 9, attackDistance = 1.7f, attackingTime = 1.1f, speed = 2, speedCharge = 4 },
            "bones-sword", SoldierKit.Moves("bone soldier"), SoldierKit.Rattles),

        ["bone-pusher"] = () => SoldierKit.Build<LinhXuongKG, LinhXuongKGAnimation>(
            new LinhXuongKG { healthBase = 50, damageBase = 11, hp = 5, attackDistance = 1.6f, attackingTime = 1.1f, speed = 2, speedCharge = 4 },
            "bones-drum", SoldierKit.Moves("bone pusher"), SoldierKit.Rattles),

        ["bone-archer"] = () => SoldierKit.Build<LinhXuongCungTen, LinhXuongCungTenAnimation>(
            new LinhXuongCungTen
            {
                healthBase = 20, damageBase = 8, hp = 2, attackDistance = 12, attackingTime = 1.5f, speed = 2,
                muiTen = EnemyKit.Thing("arrow"), napdan = AudioClip.Get("bow-draw"),
            },
            "bones-archer", SoldierKit.Moves("bone archer", strike: "Ban").On("Load", "nap"),
            archer =>
            {
                SoldierKit.Rattles(archer);
                (archer.GunHead, archer.audios) = (archer.Ahead(0.66f, 1.5f), archer.audioS);
            }),
    };
}
