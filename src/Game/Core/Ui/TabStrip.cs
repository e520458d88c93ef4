namespace Duskfable.Game;

/// <summary>A row of tabs. The chosen one is a lit sheet that stands higher; its page slides in from the side where it stands.</summary>
public class TabStrip : Component
{
    private const float SlideWay = 48;
    private const float SlideSeconds = 0.18f;
    private const float LeaveSeconds = 0.16f;

    public PaperTab[] tabs = [];
    /// <summary>A page for each tab; may be empty.</summary>
    public Entity?[] pages = [];
    /// <summary>Where the page before goes off to the other side, while the new one lies below it already; null where it is just gone.</summary>
    public Glimpse? leaving;
    public float gap = 8;
    public EventList<int> Changed = new();

    private Glide _slide, _leave;

    /// <summary>Set before the strip is shown, it is the first one; later use <see cref="Select"/>.</summary>
    public int Selected { get; set; }

    public void Select(int tab)
    {
        if (tab == Selected || tab < 0 || tab >= tabs.Length)
            return;
        _slide.Jump(tab > Selected ? SlideWay : -SlideWay);
        _slide.To(0, SlideSeconds);
        if (leaving is not null)
        {
            leaving.Of = pages[Selected];
            leaving.Away = Vector2.Zero;
            _leave.Jump(0);
            _leave.To(tab > Selected ? -Canvas.ScreenSize.X : Canvas.ScreenSize.X, LeaveSeconds, Ease.Out);
        }
        Selected = tab;
        Show(atOnce: false);
        Changed.Raise(tab);
    }

    protected override void Enabled()
    {
        Show(atOnce: true);
        PlaceTabs();
    }

    protected override void Frame()
    {
        if (_leave.Advance())
        {
            leaving!.Away = new Vector2(_leave.Value, 0);
            leaving.Of = _leave.Moves ? leaving.Of : null;
        }
        if (!_slide.Advance())
            return;
        PlaceTabs();
        if (Selected < pages.Length && pages[Selected] is { } page)
            ((RectTransform)page.Transform).AnchoredPosition = new Vector2(_slide.Value, 0);
    }

    private void Show(bool atOnce)
    {
        for (var i = 0; i < tabs.Length; i++)
            tabs[i].Choose(i == Selected, atOnce);
        for (var i = 0; i < pages.Length; i++)
            pages[i]?.Active = i == Selected;
    }

    private void PlaceTabs()
    {
        float left = 0;
        foreach (var tab in tabs)
        {
            tab.Place(left);
            left += tab.Width + gap;
        }
    }
}
