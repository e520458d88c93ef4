namespace Duskfable.Game;

/// <summary>The golden throw that finishes an enemy.</summary>
[Shell]
public partial class FiTieuGolden : Component
{
    public void SetTarget(Transform ene, Transform target, int style) { }
}
