namespace Duskfable.Game.Older;

public class StarTreeHP : StarTree
{
    private const string Life = "Maximum life +1";

    protected override string Entry => "HPLevel";
    protected override string[] Texts { get; } =
        [Life, "Shield duration +2s", Life, "Shield duration +2s", Life, "Shield duration +3s", Life];
}
