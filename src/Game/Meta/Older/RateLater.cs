namespace Duskfable.Game.Older;

public class RateLater : RateAnswer
{
    protected override string Word => "Later";
}
