namespace Duskfable.Game;

/// <summary>Lies over an area of an arena, and is awake before its turn: somebody may leap over the door that should have held him till then.</summary>
public sealed class AreaAhead : HeroTrigger
{
    /// <summary>Its place among the areas.</summary>
    public int area;

    protected override void Entered() => GameManager.Instance.GoOnTo(area);
}
