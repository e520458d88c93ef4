namespace Duskfable.Game;

/// <summary>
/// Turns the pages of a story: a picture and a few words each. A tap or a key turns early, and Enter leads to the stage at once.
/// </summary>
public class StoryPages : Component
{
    private const float FadeSeconds = 0.6f;
    private static readonly Keys[] TurningKeys = [Keys.Space, Keys.Right, Keys.A, Keys.S];

    public Entity[] pages = [];
    public string[] words = [];
    /// <summary>The music that a page changes to; none plays on.</summary>
    public AudioClip?[] music = [];
    /// <summary>The page that opens with a stroke.</summary>
    public int struckPage = -1;
    public float secondsAPage = 7;

    public Label caption;
    /// <summary>Lies over picture and words while the page turns.</summary>
    public Image curtain;
    /// <summary>Says that the page may be turned.</summary>
    public Entity turnSign;
    public CotTruyenLeader leader;
    public LoadLevel end;

    private bool _tapped;
    private float _turnsAt;

    protected override void Started() => Run(Tell());

    protected override void Frame()
    {
        if (Array.Exists(TurningKeys, Input.Pressed))
            Tap();
        if ((Input.Pressed(Keys.Enter) || Input.Pressed(Keys.Escape)) && end.skipBtn.Active)
            end.Skip();
    }

    /// <summary>On to the next page.</summary>
    public void Tap() => _tapped = true;

    private IEnumerator<Wait> Tell()
    {
        for (var page = 0; page < pages.Length; page++)
        {
            Show(page);
            _tapped = false;
            yield return Wait.For(Run(Fade(1, 0)));

            turnSign.Active = true;
            _turnsAt = Time.RealNow + secondsAPage;
            yield return Wait.Until(() => _tapped || Time.RealNow >= _turnsAt);

            turnSign.Active = false;
            yield return Wait.For(Run(Fade(0, 1)));
        }
        end.LoadThisLv();
    }

    private void Show(int page)
    {
        for (var i = 0; i < pages.Length; i++)
            pages[i].Active = i == page;
        caption.Text = words[page];
        if (page < music.Length && music[page] is { } clip)
            leader.ChuyenNhac(clip);
        if (page == struckPage)
            leader.yehh();
    }

    private IEnumerator<Wait> Fade(float from, float to)
    {
        for (var t = 0f; t < 1;)
        {
            t = Math.Min(t + Time.RealDelta / FadeSeconds, 1);
            curtain.Colour = new Color(Palette.Backdrop, MathHelper.Lerp(from, to, t));
            yield return Wait.Frame;
        }
    }
}
