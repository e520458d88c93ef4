namespace Duskfable.Game;

/// <summary>The main menu: six tabs, of which one is shown.</summary>
public partial class MenuUIManager : Component
{
    public const int Home = 2;

    public static MenuUIManager instance;

    /// <summary>What each tab shows.</summary>
    public Entity[] menuTabContainer = [];
    public int currentTab = Home;
    public TabStrip tabs;

    protected override void Created() => instance = this;

    protected override void Frame()
    {
        // Numbers choose a tab as long as nothing lies over it.
        if (!MenuKeys.Listens(menuTabContainer[currentTab]))
            return;
        for (var tab = 0; tab < tabs.tabs.Length; tab++)
            if (Input.Pressed(Keys.D1 + tab))
                tabs.tabs[tab].Need<Button>().Click();
    }

    public void MainMenuButton(int i) => tabs.Select(i);

    /// <summary>The strip has changed to another tab.</summary>
    public void TabChanged(int tab)
    {
        currentTab = tab;
        AudioManager.Instance.Alive()?.PlayVFXMusicUI(VFX_Music_UI.OpenSkill);
    }

    /// <summary>For what has no screen yet.</summary>
    public void ComingSoon() => NotifyMaterialManager.instance.Alive()?.SpawnNotification(NotifyMissingType.ComingSoon);

    public void RefreshGoldMenu() { }
    public void RefreshDiamondMenu() { }
    public void RefreshEnergyMenu() { }
}
