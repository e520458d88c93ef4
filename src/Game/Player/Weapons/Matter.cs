namespace Duskfable.Game;

/// <summary>What a struck thing is made of, as its tag tells.</summary>
public static class Matter
{
    /// <summary>Shows and sounds what flies off where a blade strikes. Living enemies and paper answer for themselves.</summary>
    public static void Shed(Entity thing, Vector2 point)
    {
        var effects = MainEventsLog.Instance.effController;
        var (x, y) = (point.X, point.Y);
        switch (thing.Tag)
        {
            case GameTags.Enemy or GameTags.SummonTower: break;
            case GameTags.TuongReu when thing.Get<PaperWall>() is not null: break;
            case GameTags.EnemyBV: effects.ToeKhoiDen(x, y); break;
            case GameTags.LinhXuong: effects.ToeManhXuong(x, y); break;
            case GameTags.Ong: effects.ToeMauXanh(x, y); break;
            case GameTags.ThachAnh: effects.ToeThachAnh(x, y); break;
            case GameTags.Thit: effects.ToeMau(x, y); break;
            case GameTags.ThungGo: effects.ToeThungGo(thing.Transform.Position.X, thing.Transform.Position.Y); break;
            case GameTags.Su: effects.ToeSu(x, y); break;
            case GameTags.Wood or GameTags.KhienSat: effects.ToeGo(x, y); break;
            case GameTags.Metal or GameTags.Trap or GameTags.Trap2 or GameTags.TrapTranhBv or GameTags.EnemyVuKhi: effects.ToeLua(x, y); break;
            default: effects.ToeDat(x, y); break;
        }
    }
}
