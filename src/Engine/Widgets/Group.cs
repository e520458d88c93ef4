namespace Duskfable.Engine.Widgets;

/// <summary>Fades, disables or lets touches through for everything below.</summary>
public class Group : Component
{
    public float Alpha { get; set; } = 1;
    public bool Usable { get; set; } = true;
    public bool BlocksTouches { get; set; } = true;
}
