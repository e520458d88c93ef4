namespace Duskfable.Content;

/// <summary>Keeps the lower end of a bolt at the first thing below its upper one.</summary>
internal sealed class BoltEnd : Component
{
    public Transform from = null!, to = null!;

    protected override void Frame()
    {
        var hit = Physics.Ray(from.Position.Flat(), -Vector2.UnitY, filter: Physics.Solid);
        if (hit.Found)
            to.Position = from.Position with { Y = from.Position.Y - hit.Distance };
    }
}
