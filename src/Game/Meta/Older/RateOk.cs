namespace Duskfable.Game.Older;

public class RateOk : RateAnswer
{
    protected override string Word => "Ok";

    public override void Answer()
    {
        Remember();
        SettingManager.RateUs();
        base.Answer();
    }
}
