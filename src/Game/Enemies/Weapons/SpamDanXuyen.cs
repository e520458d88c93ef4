namespace Duskfable.Game;

/// <summary>A shot that only shows: it hurts nobody and ends at the first thing it meets.</summary>
public class SpamDanXuyen : SpamDanMuiTen
{
    /// <summary>An aimed one takes the same time to its target, however far that is.</summary>
    protected override void Fly(float way)
    {
        if (isDanQuaiBay)
            Transform.Position += dirToPlayer * way;
        else
            base.Fly(way);
    }

    protected override void HitHero() => Burst();
    protected override void HitClone(Collider clone) => Burst();
    protected override void HitOther() => Burst();
}
