namespace Duskfable.Game;

/// <summary>What the hero's golden star asks of a soldier: to offer himself, and to hand it on to the next.</summary>
public abstract partial class Soldier
{
    private const int HitsOfStar = 5;
    private const float StarReach = 20;

    /// <summary>It goes for his body, not his head.</summary>
    protected bool takesStarInBody;
    /// <summary>It may go through him.</summary>
    protected bool handsStarOn = true;

    public void HitFiDao(Transform part)
    {
        if (EnemyDead)
            return;
        if (BVed)
            HitBack();
        else
        {
            Effects.ToeMauFiDao(part);
            TakeHits(HitsOfStar);
        }
    }

    /// <summary>"Give your head here" ("đưa đầu ra đây").</summary>
    public void DuaDauRaDay2()
    {
        if (takesStarInBody)
            Hero.DauBonEmDay2(Transform, Transform, Transform, !LooksLeft);
        else
            Hero.DauBonEmDay(Transform, neck.Alive() ?? Transform, Transform, !LooksLeft);
    }

    public void DuaDauRaDay()
    {
        DuaDauRaDay2();
        if (handsStarOn)
            XuyenTamTien();
    }

    /// <summary>The star goes through him to whoever stands behind him, by chance.</summary>
    private void XuyenTamTien()
    {
        var away = Hero.Transform.Position.X < Place.X ? Right : Left;
        var next = Physics.Ray(Place, away, StarReach, NinjaMovementScript.fiDaoLayer | GameLayers.Enemies, thing => thing.Entity != Entity);
        if (next.Collider is { Tag: GameTags.Enemy or GameTags.Thit } && Rng.Int(0, 100) < Hero.XuyenRate
            && Vector2.Distance(Hero.Transform.Position.Flat(), next.Transform!.Position.Flat()) < StarReach)
            next.Entity!.Send("DuaDauRaDay2");
    }
}
