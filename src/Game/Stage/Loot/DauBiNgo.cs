namespace Duskfable.Game;

/// <summary>A head that becomes a pumpkin ("đầu bí ngô") with two of the shapes.</summary>
public class DauBiNgo : Component
{
    public Entity dauThuong, dauBiNgo;

    protected override void Started()
    {
        var pumpkin = Preferences.GetString("TransInUse") is "bienhinh_bingo" or "bienhinh_bingo2";
        (dauBiNgo.Active, dauThuong.Active) = (pumpkin, !pumpkin);
    }
}
