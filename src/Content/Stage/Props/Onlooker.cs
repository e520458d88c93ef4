namespace Duskfable.Content;

/// <summary>Somebody who was beaten, and now only looks on: any figure, in one movement.</summary>
public sealed class Onlooker : Component
{
    /// <summary>The name of the drawing in art/figures.</summary>
    public string figure = "soldier";
    /// <summary>What it goes on doing: "idle", "sit", "daze" and so on, as its build knows it.</summary>
    public string does = "idle";

    protected override void Created() => Entity.Holding(
        new Entity(figure).With(new Puppet(figure) { Order = WorldOrder.Behind + 3 }, new Animator(new AnimatorController("onlooker").Loop(does))));
}
