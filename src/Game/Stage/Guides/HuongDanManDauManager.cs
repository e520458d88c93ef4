namespace Duskfable.Game;

/// <summary>The guide ("hướng dẫn") of the first stage ("màn đầu").</summary>
[Shell]
public partial class HuongDanManDauManager : Component
{
    public static HuongDanManDauManager Instance;
    public string huongDanManDauIDSave = "";
    public void HuongDanThanhEXP() { }
    public void HuongDanLevelUp() { }
}
