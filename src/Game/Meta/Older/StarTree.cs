namespace Duskfable.Game.Older;

/// <summary>A skill of the first shops: seven levels for coins and gems.</summary>
public abstract class StarTree : WalletCanvas
{
    private const int Levels = 7;

    /// <summary>The prices of each level.</summary>
    public int[] coinPrice = [], dmPrice = [];
    public Entity[] marks = [], bars = [];
    public Label coinPriceText, dmPriceText, info;
    public mainlv sounds;
    /// <summary>Of prices that can be paid, that are too high, and of levels that are not next.</summary>
    public Color Sang = Palette.Gain, KoDuCoin = Palette.Red, Toi = Palette.Dusk;

    private Mode _mode;
    /// <summary>As soon as a level is learnt the next one stands there, at another price.</summary>
    private TimeToLook _looks;

    private enum Mode { Payable, TooDear, NotNext }

    /// <summary>Its entry in the preferences.</summary>
    protected abstract string Entry { get; }

    /// <summary>What each level gives.</summary>
    protected abstract string[] Texts { get; }

    public int Level => Preferences.GetInt(Entry);

    protected override void Enabled()
    {
        base.Enabled();
        Redraw();
    }

    /// <summary>Selects a level from 1 to 7.</summary>
    public void Select(int lv)
    {
        for (var i = 0; i < Levels; i++)
            marks[i].Active = i == lv - 1;
        _mode = lv != Level + 1 ? Mode.NotNext
            : Wallet.Holds(coinPrice[lv - 1], dmPrice[lv - 1]) ? Mode.Payable : Mode.TooDear;
        coinPriceText.Colour = dmPriceText.Colour = _mode switch { Mode.Payable => Sang, Mode.TooDear => KoDuCoin, _ => Toi };
        coinPriceText.Text = $"{coinPrice[lv - 1]}";
        dmPriceText.Text = $"{dmPrice[lv - 1]}";
        info.Text = Texts[lv - 1];
    }

    public void Upgrade()
    {
        if (_looks.Runs)
            return;
        if (_mode != Mode.Payable)
        {
            sounds.ClickLevelSellectFalse();
            return;
        }
        _looks.Begin(TimeToLook.QuickPress);
        sounds.ClickBuy();
        var level = Level;
        Preferences.SetInt(Entry, level + 1);
        Add(-coinPrice[level], -dmPrice[level]);
        Redraw();
    }

    protected virtual void Redraw()
    {
        for (var i = 0; i < Levels; i++)
            bars[i].Active = i < Level;
        Select(Math.Min(Level + 1, Levels));
    }
}
