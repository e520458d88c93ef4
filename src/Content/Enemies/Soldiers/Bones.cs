namespace Duskfable.Content;

/// <summary>The late guard: soldiers of bone, and those who only leap.</summary>
internal static class Bones
{
    public static readonly Dictionary<string, Func<Entity>> Kinds = new()
    {
        ["bone-soldier"] = () => SoldierKit.Build<LinhXuongKiem, LinhXuongKiemAnimation>(
            new LinhXuongKiem { healthBase = 27, damageBase = 9, attackDistance = 1.7f, bladeReach = 2.4f, attackingTime = 1.1f, speedCharge = 4 },
            "bones-sword", SoldierKit.Moves("bone soldier"), SoldierKit.Rattles),

        ["bone-pusher"] = () => SoldierKit.Build<LinhXuongKG, LinhXuongKGAnimation>(
            new LinhXuongKG { healthBase = 50, damageBase = 11, hp = 5, attackDistance = 1.6f, bladeReach = 2.4f, attackingTime = 1.1f, speedCharge = 4 },
            "bones-drum", SoldierKit.Moves("bone pusher"),
            pusher =>
            {
                SoldierKit.Rattles(pusher);
                SoldierKit.Shield(pusher, 0.78f, 1.2f, 0.4f, 0.75f);
            }),

        ["bone-lancer"] = () => EnemyKit.Ground(
            new LinhXuongKK { healthBase = 27, damageBase = 9, attackDistance = 1.6f, speedCharge = 5.5f, patrolRank = 9 },
            "bones-lance", SoldierKit.Moves("bone lancer", strike: nameof(EnemyAnimAttack.AttackOneHit)), SoldierKit.Width, SoldierKit.Height, SoldierKit.Rattles),

        ["bone-archer"] = () => SoldierKit.Build<LinhXuongCungTen, LinhXuongCungTenAnimation>(
            new LinhXuongCungTen
            {
                healthBase = 20, damageBase = 8, hp = 2, attackDistance = 12, attackingTime = 1.5f,
                muiTen = EnemyKit.Thing("bone-arrow"), napdan = AudioClip.Get("bow-draw"),
            },
            "bones-archer", SoldierKit.Moves("bone archer", strike: "Ban").On("Load", "nap"),
            archer =>
            {
                SoldierKit.Rattles(archer);
                archer.GunHead = archer.Ahead(0.66f, 1.5f);
                archer.audios = archer.audioS;
            }),

        ["bone-axeman"] = () => SoldierKit.Build<LinhXuongPho, LinhXuongPhoAninmation>(
            new LinhXuongPho
            {
                healthBase = 27, damageBase = 9, speedCharge = 3.2f, timeToNgoi = 1.5f, attackDistances = [2, 1.8f], attackingTimes = [1.1f, 1.4f],
            },
            "bones-axe",
            new AnimatorController("bone axeman", SoldierKit.Moves("axeman"))
                .Loop("lie-bones", "!Awake").Once("Len", "sit-up", seconds: 1.5f)
                .Once("Attack", "quake", "AttStyle=1", strike: "Bo").Once("Attack", "scythe", "Style=1", strike: "Xien").Once("Attack", "chop", strike: "Xien"),
            axeman =>
            {
                SoldierKit.Rattles(axeman);
                SoldierKit.Watch(axeman, new LinhXuongPhoTrigger(), 5);
                axeman.dauBua = axeman.Ahead(2, 0.5f);
                axeman.dauBua.Entity.With(new LinhXuongPhoCaiRiu());
            }),

        ["bone-hugger"] = () => SoldierKit.Build<LinhXuongOmBom, LinhXuongOmBomAnimation>(
            new LinhXuongOmBom { healthBase = 20, damageBase = 8, hp = 2, attackDistance = 2.6f, attackingTime = 1.1f, speedCharge = 4.6f },
            "bones-bomb", SoldierKit.Moves("bone hugger", strike: "TuNo"),
            hugger =>
            {
                SoldierKit.Rattles(hugger);
                hugger.bomb = new BombInArms { ExplorRadius = 2.8f };
                SoldierKit.Bomb(hugger, hugger.bomb, "bone-bomb");
            }),

        ["jumping-bones"] = () => Jumper(
            new LinhXuongNhay
            {
                healthBase = 20, damageBase = 8, hp = 2, attackDistance = 6.5f, speedCharge = 5,
                nhaiClip = AudioClip.Takes("bone-chatter"), nhayClip = AudioClip.Takes("bone-leap"),
            },
            "bones-jumper", 0.65f, 1.6f),

        ["cricket"] = () => Jumper(
            new XuongNhay { healthBase = 20, damageBase = 8, hp = 2, attackDistance = 6.5f, speedCharge = 4 }, "cricket", 0.85f, 1.6f),

        ["jumping-doll"] = () => Jumper(
            new QuaiNhay { healthBase = 20, damageBase = 8, hp = 2, attackDistance = 7, speedCharge = 4, gocBan = 52, force = 9.5f }, "jack", 0.65f, 2.4f),
    };

    /// <summary>A jumper whose leap lasts until he meets something.</summary>
    private static Entity Jumper<T>(T jumper, string figure, float width, float height) where T : XuongNhay =>
        EnemyKit.Ground(jumper, figure, new AnimatorController(figure, Moves.Fighter).Hold("Attack", "attack"), width, height, SoldierKit.Rattles);
}
