namespace Duskfable.Game;

/// <summary>The protective ring ("vòng bảo vệ") around the hero.</summary>
[Shell]
public partial class VongBaoVe : Component
{
    /// <summary>Shows the ring for so many seconds.</summary>
    public void BV(float t) { }
    public void playerDie() { }
}
