namespace Duskfable.Game;

/// <summary>A bolt that stays where it has struck.</summary>
public class SpamDanZeus : SpamDanMuiTen
{
    protected override bool FliesInSetTime => true;

    protected override void Expire() => BienMatPool();

    protected override void HitOther()
    {
        if (!danNo && !isDinh)
            ShowImpact();
        isRungDatDinhObject = !isDinh;
        base.HitOther();
    }

    protected override IEnumerator<Wait> Dinh()
    {
        yield return Wait.EndOfFrame;
        active = false;
        yield return Wait.Seconds(StuckSeconds);
        BienMatPool();
    }
}
