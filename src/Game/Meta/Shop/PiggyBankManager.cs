namespace Duskfable.Game;

/// <summary>Savings that grow while the player fights. When the pig is full, its gems are his, and it begins anew.</summary>
[Order(StartOrder.MenuScreens)]
public class PiggyBankManager : Component
{
    private const string Saved = "piggyBank";

    public PaperPanel panel;
    public Image piggyBankProgressBar;
    public Label progressText, stateText;
    public Entity buyPiggyButton;
    /// <summary>In gems.</summary>
    public int maxPiggyBankProgress = 320;

    public int piggyBankProgress => Math.Min(CloudSaving.GetInt(Saved), maxPiggyBankProgress);

    public bool IsFull => piggyBankProgress >= maxPiggyBankProgress;

    protected override void Started() => SetPiggyBankProgress();

    /// <summary>Whoever eats works: every point of energy that he spends puts a gem in.</summary>
    public static void Feed(int energy) => CloudSaving.SetInt(Saved, CloudSaving.GetInt(Saved) + energy);

    private static void Empty() => CloudSaving.SetInt(Saved, 0);

    public void SetPiggyBankProgress()
    {
        piggyBankProgressBar.Fill = (float)piggyBankProgress / maxPiggyBankProgress;
        progressText.Text = $"{piggyBankProgress}/{maxPiggyBankProgress}";
        stateText.Text = IsFull ? "It's full, and it's all yours." : "It fills while you play.";
        buyPiggyButton.Need<Button>().Usable = IsFull;
    }

    public void IncreasePiggyBankEXP(int amount)
    {
        Feed(amount);
        SetPiggyBankProgress();
    }

    public void BuyPiggyBankButton()
    {
        if (!IsFull)
            return;
        ClosePiggyBankManger();
        Empty();
        ReceiveItemManager.Instance.AddPopUpItemQueue(ItemUniversalID.GEM, maxPiggyBankProgress);
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
        SetPiggyBankProgress();
    }

    public void ClosePiggyBankManger() => panel.Close();
}
