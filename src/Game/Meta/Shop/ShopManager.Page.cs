namespace Duskfable.Game;

/// <summary>One long page of five sections. The tabs above it lead to them, and follow when the page is moved by hand.</summary>
public partial class ShopManager
{
    public const int Packs = 0;
    public const int Chapters = 2;
    private const int Chests = 1;
    private const int Gems = 3;
    private const int Gold = 4;

    // Places of dots, not of tabs.
    private const int ChestDot = 2;
    private const int GoldDot = 4;
    /// <summary>Canvas units a second at which a pushed page finds its place.</summary>
    private const float SlowSpeed = 200;
    /// <summary>A share of a section.</summary>
    private const float Twitch = 0.03f;

    public ShopScroll shopScroll;
    public RectTransform scrollContent;
    /// <summary>The sections, from left to right.</summary>
    public RectTransform[] shopTabTransform = [];
    public TabStrip shopTabs;
    /// <summary>Seconds of a smooth scroll.</summary>
    public float scrollDuration = 0.15f;
    public int currentTabShopIndex;
    public Entity?[] notifyTabShop = [];

    private Glide _scroll;
    /// <summary>The section at which the page came to rest.</summary>
    private int _rest;

    protected override void Frame()
    {
        if (_scroll.Advance())
            ScrollTo(_scroll.Value);
        else if (FollowPage() && !shopScroll.Held && shopScroll.Velocity.Length() < SlowSpeed)
            GlideTo(SectionAhead());
    }

    /// <summary>Goes to a section.</summary>
    public void ShopTabButton(int index)
    {
        if (index == currentTabShopIndex)
            return;
        PlaySound(VFX_Music_UI.ButtonClick);
        GlideTo(index);
        // On from the tab to the section's gift, if it has one.
        shopScroll.GetUp<MenuKeys>()?.Focus(null);
    }

    public void ShowSectionOf(RectTransform thing)
    {
        var section = Array.FindIndex(shopTabTransform, part => Array.Exists(part.Entity.GetAllDown<RectTransform>(), below => below == thing));
        if (section >= 0 && section != currentTabShopIndex)
            Jump(section);
    }

    public void CloseShopButton()
    {
        MenuUIManager.Instance.MainMenuButton(MenuUIManager.Home);
        Jump(0);
    }

    public void GemCurrencyButton() => OpenAt(Gems);
    public void GoldCurrencyButton() => OpenAt(Gold);

    /// <summary>Marks what is free today, as long as nothing of it was taken.</summary>
    public void RefreshDots()
    {
        var chests = shopTreasureManager.IsPackageFree;
        ShowDot(ChestDot, chests);
        ShowDot(GoldDot, IsGoldFree);
        MenuNotifyManager.Show(NotifyPlace.Shop, chests || IsGoldFree);
        PlaceKeys();
    }

    public void SetNotifyTabShopActive(int index) => ShowDot(index, true);
    public void SetNotifyTabShopDeactive(int index) => ShowDot(index, false);

    private void ShowDot(int index, bool shown) => notifyTabShop[index]?.Active = shown;

    private bool IsGoldFree => freeGoldOpenCount == FreeGoldToday.Full;

    /// <summary>The keys begin at the gift of the section that is seen, or else at its tab: Enter must not lead away from it.</summary>
    private void PlaceKeys()
    {
        var gift = currentTabShopIndex switch
        {
            Chests => shopTreasureManager.Gift,
            Gold when IsGoldFree => buttonFreeGold,
            _ => null,
        };
        shopScroll.GetUp<MenuKeys>()?.firstButton = (gift ?? shopTabs.tabs[currentTabShopIndex].Entity).Need<Button>();
    }

    private void OpenAt(int section)
    {
        MenuUIManager.Instance.MainMenuButton(MenuUIManager.Shop);
        Jump(section);
        PlaySound(VFX_Music_UI.ButtonClick);
    }

    private void Jump(int section)
    {
        GlideTo(section);
        _scroll.Jump(PlaceOf(section));
        ScrollTo(_scroll.Value);
    }

    private void GlideTo(int section)
    {
        _rest = section;
        Choose(section);
        _scroll.Jump(scrollContent.AnchoredPosition.X);
        _scroll.To(PlaceOf(section), scrollDuration, Ease.Linear);
    }

    /// <summary>
    /// Lets the tabs follow a page that is moved by hand. A section counts as reached when the one before it is half out of sight. False
    /// while the page rests where a section begins.
    /// </summary>
    private bool FollowPage()
    {
        var x = -scrollContent.AnchoredPosition.X;
        var section = 0;
        while (section < shopTabTransform.Length && x >= shopTabTransform[section].AnchoredPosition.X + shopTabTransform[section].Size.X / 2)
            section++;
        if (section < shopTabTransform.Length && section != currentTabShopIndex)
            Choose(section);
        return MathF.Abs(scrollContent.AnchoredPosition.X - PlaceOf(_rest)) > 1;
    }

    /// <summary>The section at which the page comes to rest: it goes on the way it was pushed, but not for a twitch.</summary>
    private int SectionAhead()
    {
        var place = -scrollContent.AnchoredPosition.X / shopTabTransform[0].Size.X;
        if (MathF.Abs(place - _rest) < Twitch)
            return _rest;
        return Math.Clamp((int)(place > _rest ? MathF.Ceiling(place) : MathF.Floor(place)), 0, shopTabTransform.Length - 1);
    }

    /// <summary>The strip tells of it, too, and is not heard: it is the current one by then.</summary>
    private void Choose(int section)
    {
        currentTabShopIndex = section;
        shopTabs.Select(section);
        // The keys stay in the section that is seen.
        foreach (var part in shopTabTransform)
            part.Entity.Need<Group>().BlocksTouches = part == shopTabTransform[section];
        PlaceKeys();
    }

    private float PlaceOf(int section)
    {
        var hidden = scrollContent.Size.X - shopScroll.Viewport!.Size.X;
        return Math.Clamp(-shopTabTransform[section].AnchoredPosition.X, -hidden, 0);
    }

    private void ScrollTo(float x)
    {
        shopScroll.StopMoving();
        scrollContent.AnchoredPosition = new Vector2(x, 0);
    }
}
