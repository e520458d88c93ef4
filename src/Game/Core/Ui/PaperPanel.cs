namespace Duskfable.Game;

/// <summary>
/// A sheet that unfolds from its top edge when it is shown; what lies on it appears piece by piece. <see cref="Close"/> folds it up
/// again and then hides the screen it belongs to. In real time, so it also opens over a game that stands still.
/// </summary>
public class PaperPanel : Overlay
{
    private const float OpenSeconds = 0.22f;
    private const float CloseSeconds = 0.14f;
    private const float Overshoot = 0.4f;
    private const float ContentsDelay = 0.08f;
    private const float ContentsStep = 0.03f;
    private const float ContentsSeconds = 0.12f;

    /// <summary>What is shown and hidden with the panel; the panel alone when nothing is set.</summary>
    public Entity screen;
    /// <summary>The dark behind the panel.</summary>
    public Backdrop backdrop;
    /// <summary>What lies on it, in the order in which it appears; all that fades with nothing else when nothing is set.</summary>
    internal Group[] contents = [];

    private Group _group;
    private Glide _unfolded;
    private float _openFor;
    private bool _closes;

    /// <summary>False while it folds up, too.</summary>
    public bool IsOpen => Entity.ActiveInScene && !_closes;

    private Entity Screen => screen.Alive() ?? Entity;

    public override void Open()
    {
        if (!Screen.Active)
            Screen.Active = true;
        else if (_closes)
        {
            Unfold();
            Opened.Raise();
        }
    }

    public override void Close()
    {
        if (!IsOpen)
            return;
        _closes = true;
        _group.BlocksTouches = false;
        _unfolded.To(0, CloseSeconds, Ease.InCubic);
        backdrop.Alive()?.Fade(0, CloseSeconds);
    }

    protected override void Created()
    {
        _group = Get<Group>() ?? Entity.Add<Group>();
        HangFromTop((RectTransform)Transform);
        if (contents.Length == 0)
            contents = Collect();
    }

    protected override void Enabled()
    {
        _unfolded.Jump(0);
        Unfold();
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.PopUp);
        Opened.Raise();
    }

    protected override void Frame()
    {
        if (!_unfolded.Moves && _openFor > ContentsDelay + ContentsStep * contents.Length + ContentsSeconds)
            return;
        _openFor += Time.RealDelta;
        _unfolded.Advance();
        Show();
        if (_closes && !_unfolded.Moves)
            Hide();
    }

    private Group[] Collect()
    {
        var found = new List<Group>();
        for (var i = 0; i < Entity.ChildCount; i++)
            if (Entity.Child(i).Get<Group>() is null)
                found.Add(Entity.Child(i).Add<Group>());
        return [.. found];
    }

    private void Unfold()
    {
        _closes = false;
        _group.BlocksTouches = true;
        _openFor = 0;
        _unfolded.To(1, OpenSeconds, Ease.OutBack);
        Show();
    }

    private void Hide()
    {
        Screen.Active = false;
        Closed.Raise();
    }

    private void Show()
    {
        var unfolded = _unfolded.Value;
        Transform.Scale = new Vector3(1, unfolded > 1 ? 1 + (unfolded - 1) * Overshoot : unfolded, 1);
        if (_closes)
            return;
        for (var i = 0; i < contents.Length; i++)
            contents[i].Alpha = MathHelper.Clamp((_openFor - ContentsDelay - ContentsStep * i) / ContentsSeconds, 0, 1);
    }

    /// <summary>The sheet keeps its place, but its scale now starts at the top edge.</summary>
    private static void HangFromTop(RectTransform sheet)
    {
        sheet.AnchoredPosition += new Vector2(0, (1 - sheet.Pivot.Y) * sheet.Size.Y);
        sheet.Pivot = new Vector2(sheet.Pivot.X, 1);
    }
}
