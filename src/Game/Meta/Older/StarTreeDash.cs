namespace Duskfable.Game.Older;

public class StarTreeDash : StarTree
{
    private const int ShieldLevel = 6;
    private const string Sooner = "Cooldown -1s";

    public Entity shield;

    protected override string Entry => "DashLevel";
    protected override string[] Texts { get; } =
        [Sooner, Sooner, Sooner, Sooner, Sooner, Sooner, "Cooldown -1s                       Destroys bear traps"];

    protected override void Redraw()
    {
        base.Redraw();
        shield.Active = Level >= ShieldLevel;
    }
}
