namespace Duskfable.Game;

/// <summary>A copy of the hero that fights beside him for some seconds.</summary>
[Shell]
public partial class HeroClone : Component
{
    /// <summary>Something has hit this clone: one hit point less, whatever it was.</summary>
    public void CloneGetHit() { }
}
