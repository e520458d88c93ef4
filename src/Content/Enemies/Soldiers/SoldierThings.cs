namespace Duskfable.Content;

/// <summary>What the soldiers shoot, throw and drop, as prefabs "enemies/guard-arrow" and so on.</summary>
internal static class SoldierThings
{
    public static void Register()
    {
        Add("guard-arrow", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 15 }, "arrow-guard", 0.6f));
        Add("bone-arrow", () => EnemyKit.Arrow(new SpamDanMuiTen { speed = 15 }, "arrow-bones", 0.6f));
        Add("fire-arrow", () => EnemyKit.Arrow(new SpamDanMuiTenNo { speed = 13 }, "arrow-blast", 0.6f));
        Add("guard-bomb", () => Dropped("bomb-guard"));
        Add("bone-bomb", () => Dropped("bomb-bones"));
        Add("grenade", () => Bomb(new LuuDan { ExplorRadius = 2.2f }, "grenade", 0.3f));
    }

    /// <summary>A ring shows how far it will reach, as with all bombs that lie about.</summary>
    private static Entity Dropped(string picture)
    {
        var bomb = new LinhOmBomQuaBom { ExplorRadius = 2.1f };
        return Bomb(bomb, picture, 0.42f).Holding(BossKit.Omen("bomb", bomb.timeExplor));
    }

    private static Entity Bomb(LinhOmBomQuaBom bomb, string picture, float radius) => new Entity(picture) { Layer = GameLayers.EnemyShot }
        .With(new Body { Mass = 3, AngularDrag = 2 }, new CircleCollider { Radius = radius, Friction = 0.8f, Bounce = 0.2f }, bomb)
        .Holding(EnemyKit.Picture(picture));

    private static void Add(string name, Func<Entity> build) => Prefabs.Register($"enemies/{name}", build);
}
