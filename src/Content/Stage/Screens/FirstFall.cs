namespace Duskfable.Content;

/// <summary>Explains a new player's first death while the way back to the lantern is shown.</summary>
internal sealed class FirstFall : Component
{
    private const string Seen = "first-fall";
    private const float Delay = 1.2f;
    /// <summary>Time runs faster until he can move, so he reads most of it while he plays.</summary>
    private const float Stay = 8;

    public Entity slip = null!;

    private bool _told, _reads;

    /// <summary>The paper lies at the lower edge, where a boss's bar would be.</summary>
    public static bool IsShown => Instance is { _reads: true };

    private static FirstFall Instance { get => field.Alive()!; set; }

    /// <summary>The paper with the words, and who watches over it.</summary>
    public static Entity Build()
    {
        var slip = Kit.LitSheet("first fall", 820, 150, Accent.Jade).At(Spot.Bottom, -20, 20).Holding(
            Kit.NameText("You fell, but the tale goes on", Palette.Ink).At(Spot.Top, 0, 24),
            Kit.Words("Your last shrine brings you back, for one life.", Palette.Dusk, 30).At(Spot.Top, 0, 84)).Hidden();
        var fall = new FirstFall { slip = slip };
        slip.With(new Group(), new ShownWhile { holds = () => fall._reads });
        // It stays there when it has faded, and must not hold back a finger.
        slip.Need<Image>().CatchesTouches = false;
        return Kit.Screen("FirstFall", ScreenLayer.Track, slip).With(fall);
    }

    protected override void Created() => Instance = this;

    protected override void Started() => _told = Preferences.Has(Seen);

    protected override void Frame()
    {
        if (_told || NinjaMovementScript.Instance is not { isDieing: true } || MainEventsLog.Instance.Life <= 0)
            return;
        _told = true;
        Preferences.SetInt(Seen, 1);
        Preferences.FlushLater();
        CallLater(nameof(Show), Delay);
        CallLater(nameof(Hide), Delay + Stay);
    }

    public void Show() => slip.Active = _reads = true;
    public void Hide() => _reads = false;
}
