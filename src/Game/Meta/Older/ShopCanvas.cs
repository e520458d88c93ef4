namespace Duskfable.Game.Older;

/// <summary>The first shop. Its shelf slides in when it is seen for the first time.</summary>
public class ShopCanvas : WalletCanvas
{
    public ChoiseBtn choice;
    public SlidingContent content;
    /// <summary>Where the shelf begins.</summary>
    public float beginvalue;

    public void RefreshAndSave()
    {
        UpdateText();
        Preferences.Flush();
    }

    protected override void Enabled()
    {
        base.Enabled();
        choice.Entity.Active = false;
    }

    protected override void Started() => content.Slide(beginvalue, 0);
}
