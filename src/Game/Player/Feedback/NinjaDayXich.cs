namespace Duskfable.Game;

/// <summary>The chain with the hook ("dây xích") that the hero throws.</summary>
[Shell]
public partial class NinjaDayXich : Component
{
    public void Active(Transform endTar) { }
    public void ThuDay() { }
    public void Inactive() { }
}
