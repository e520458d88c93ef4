namespace Duskfable.Game;

/// <summary>
/// A chest that opens: it ducks, its lid flies up, and light comes out. Meanwhile nothing else can be pressed. While something waits in it
/// for the player, it hops now and then.
/// </summary>
public class OpeningChest : Component
{
    private const float DuckSeconds = 0.45f;
    private const float JumpSeconds = 0.35f;
    private const float HopEvery = 3.2f;
    private const float HopSeconds = 0.5f;

    public Transform picture;
    public Image face;
    public Sprite closed, open;
    /// <summary>What shines out of it.</summary>
    public Entity rays;
    public Entity blockClickButton;
    /// <summary>Seconds until the rewards are shown.</summary>
    public float animCloseTime = 1.3f;
    public bool calls;
    /// <summary>It has been open long enough.</summary>
    public EventList Opened = new();

    private float _time;
    private bool _opens;

    public void Play()
    {
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.OpenChest);
        blockClickButton.Active = true;
        _opens = true;
        _time = 0;
    }

    protected override void Frame()
    {
        _time += Time.RealDelta;
        if (!_opens)
            Hop();
        else if (_time < animCloseTime)
            Open();
        else
            Close();
    }

    private void Hop()
    {
        var hop = calls ? _time % HopEvery / HopSeconds : 1;
        Squash(hop < 1 ? -0.06f * MathF.Sin(hop * MathF.PI * 2) : 0);
    }

    private void Open()
    {
        var jump = (_time - DuckSeconds) / JumpSeconds;
        Show(isOpen: jump > 0);
        Squash(jump > 0 ? -0.16f * MathF.Sin(MathF.Min(1, jump) * MathF.PI) : 0.2f * _time / DuckSeconds);
    }

    private void Close()
    {
        _opens = false;
        _time = 0;
        Show(isOpen: false);
        Squash(0);
        blockClickButton.Active = false;
        Opened.Raise();
    }

    private void Show(bool isOpen)
    {
        face.Sprite = isOpen ? open : closed;
        rays.Active = isOpen;
    }

    /// <summary>Wider and lower, or, below zero, slim and high.</summary>
    private void Squash(float share) => picture.Scale = new Vector3(1 + share, 1 - share, 1);
}
