namespace Duskfable.Game;

/// <summary>A chest that opens: it ducks, its lid flies up, and light comes out. While it can be opened, it hops now and then.</summary>
public class OpeningChest : Component
{
    private const float DuckSeconds = 0.45f, JumpSeconds = 0.35f, HopEvery = 3.2f, HopSeconds = 0.5f;

    public Image face;
    public Sprite closed, open;
    /// <summary>What shines out of it.</summary>
    public Entity rays;
    /// <summary>Something waits in it for him.</summary>
    public bool calls;

    private float _time;
    private bool _opens;

    /// <summary>Plays its opening.</summary>
    public void Play()
    {
        (_opens, _time) = (true, 0);
        Frame();
    }

    /// <summary>Back to how it stood.</summary>
    public void Close()
    {
        (_opens, _time) = (false, 0);
        Show(isOpen: false);
        Squash(0);
    }

    protected override void Frame()
    {
        _time += Time.RealDelta;
        if (!_opens)
        {
            var hop = calls ? _time % HopEvery / HopSeconds : 1;
            Squash(hop < 1 ? -0.06f * MathF.Sin(hop * MathF.PI * 2) : 0);
            return;
        }
        Show(_time > DuckSeconds);
        var part = _time < DuckSeconds ? _time / DuckSeconds : MathF.Min(1, (_time - DuckSeconds) / JumpSeconds);
        Squash(_time < DuckSeconds ? 0.2f * part : -0.16f * MathF.Sin(part * MathF.PI));
    }

    private void Show(bool isOpen)
    {
        face.Sprite = isOpen ? open : closed;
        rays.Active = isOpen;
    }

    /// <summary>Wider and lower, or, below zero, slim and high.</summary>
    private void Squash(float share) => Transform.Scale = new Vector3(1 + share, 1 - share, 1);
}
