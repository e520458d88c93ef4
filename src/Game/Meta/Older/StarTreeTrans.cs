namespace Duskfable.Game.Older;

public class StarTreeTrans : StarTree
{
    private const string Sooner = "Cooldown -1s";
    private const string Longer = "Disguise duration +1s";

    protected override string Entry => "TransLevel";
    protected override string[] Texts { get; } = [Sooner, Longer, Sooner, Longer, Sooner, Longer, "Cooldown -2s"];
}
