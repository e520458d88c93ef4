namespace Duskfable.Game.Older;

/// <summary>A screen that shows what the player can spend there.</summary>
public abstract class WalletCanvas : Component
{
    public Label[] goldTexts = [], gemTexts = [];

    protected virtual Wallet Wallet => Wallet.First;

    protected override void Enabled() => UpdateText();

    public void UpdateText()
    {
        foreach (var text in goldTexts)
            text.Text = $"{Wallet.Gold}";
        foreach (var text in gemTexts)
            text.Text = $"{Wallet.Gems}";
    }

    public void Add(int gold, int gems)
    {
        Wallet.Add(gold, gems);
        UpdateText();
    }
}
