namespace Duskfable.Game.Older;

public class RateNo : RateAnswer
{
    protected override string Word => "No";

    public override void Answer()
    {
        Remember();
        base.Answer();
    }
}
