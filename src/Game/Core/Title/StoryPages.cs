namespace Duskfable.Game;

/// <summary>
/// Turns the pages of a story: a picture and a few words each. A tap or a key turns early, and Enter leads on at once
/// where the story offers it.
/// </summary>
public class StoryPages : Component
{
    private const float FadeSeconds = 0.6f;
    /// <summary>Nobody has to read more letters in a second, with a picture to look at.</summary>
    private const float ReadingPace = 11;
    private static readonly Keys[] TurningKeys = [Keys.Space, Keys.Right, Keys.A, Keys.S];
    private static readonly Keys[] LeavingKeys = [Keys.Enter, Keys.Escape];

    public Entity[] pages = [];
    public string[] words = [];
    /// <summary>The music that a page changes to; none plays on.</summary>
    public AudioClip?[] music = [];
    /// <summary>From this page on there is no music.</summary>
    public int silentPage = -1;
    /// <summary>From this page on one picture follows the other without a curtain.</summary>
    public int firstCut = int.MaxValue;
    /// <summary>The last page stays until somebody turns it; after a while a word says that it is the last.</summary>
    public bool staysOpen;
    /// <summary>The page that opens with a stroke.</summary>
    public int struckPage = -1;
    public float secondsAPage = 7;

    public Label caption;
    /// <summary>Lies over picture and words while the page turns.</summary>
    public Image curtain;
    /// <summary>Says that the page may be turned.</summary>
    public Entity turnSign, endSign;
    public CotTruyenLeader leader;
    public LoadLevel end;

    /// <summary>The first picture was seen: whoever pressed twice at the title did not mean to leave the story.</summary>
    private bool _hasBegun;
    private bool _tapped;
    private float _turnsAt;

    protected override void Started() => Run(Tell());

    protected override void Frame()
    {
        if (!_hasBegun)
            return;
        if (Array.Exists(TurningKeys, Input.Pressed))
            Tap();
        if (!Array.Exists(LeavingKeys, Input.Pressed))
            return;
        if (end.skipBtn.Active)
            end.Skip();
        else
            Tap();
    }

    /// <summary>On to the next page.</summary>
    public void Tap() => _tapped = _hasBegun;

    private IEnumerator<Wait> Tell()
    {
        for (var page = 0; page < pages.Length; page++)
        {
            Show(page);
            _tapped = false;
            if (page < firstCut)
                yield return Wait.For(Run(Fade(1, 0)));
            _hasBegun = true;

            var isLast = page == pages.Length - 1;
            var waits = staysOpen && isLast;
            turnSign.Active = !waits;
            _turnsAt = Time.RealNow + MathF.Max(secondsAPage, words[page].Length / ReadingPace);
            yield return Wait.Until(() => _tapped || Time.RealNow >= _turnsAt);

            if (waits && !_tapped)
            {
                endSign.Active = true;
                yield return Wait.Until(() => _tapped);
            }

            turnSign.Active = false;
            if (isLast || page + 1 < firstCut)
                yield return Wait.For(Run(Fade(0, 1)));
        }
        end.LoadThisLv();
    }

    private void Show(int page)
    {
        // A picture may stay for several pages.
        foreach (var picture in pages)
            picture.Active = picture == pages[page];
        caption.Text = words[page];
        if (page < music.Length && music[page] is { } clip)
            leader.ChuyenNhac(clip);
        if (page == silentPage)
            leader.Im();
        if (page == struckPage)
            leader.yehh();
    }

    private IEnumerator<Wait> Fade(float from, float to)
    {
        for (var t = 0f; t < 1;)
        {
            t = Math.Min(t + Time.SeenDelta / FadeSeconds, 1);
            curtain.Colour = new Color(Palette.Backdrop, MathHelper.Lerp(from, to, t));
            yield return Wait.Frame;
        }
    }
}
