namespace Duskfable.Game;

/// <summary>A sword that flies at an enemy by itself.</summary>
[Shell]
public partial class Sword : Component
{
    public Transform? target;
}
