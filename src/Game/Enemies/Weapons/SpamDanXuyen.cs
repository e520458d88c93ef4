namespace Duskfable.Game;

/// <summary>A shot that only shows: it hurts nobody and ends at the first thing it meets.</summary>
public class SpamDanXuyen : SpamDanMuiTen
{
    protected override bool FliesInSetTime => true;

    protected override void HitHero() => Burst();
    protected override void HitClone(Collider clone) => Burst();
    protected override void HitOther() => Burst();
}
