namespace Duskfable.Content;

/// <summary>A sign by the road that names a key and what it does: "A" and "Jump". Whoever fights before it is seen through it.</summary>
public sealed class PaperSign : Component
{
    /// <summary>Room for letters, in units.</summary>
    private const float Board = 4.9f;
    /// <summary>The opacity of a sign during a fight.</summary>
    private const float Faint = 0.25f;
    private const float FadeSeconds = 0.5f;
    /// <summary>Enemies so near to it are in front of it, or soon will be.</summary>
    private const float Near = 5;

    public string key = "", words = "";
    public TextRenderer label = null!;
    public SpriteRenderer board = null!;

    private readonly List<Collider> _before = [];
    private float _shown = 1;

    protected override void Started()
    {
        label.Text = key.Length > 0 ? $"<color=#C2402F>{key}</color>  {words}" : words;
        // A long text is written smaller.
        label.Size *= Math.Min(1, Board / label.Bounds.Size.X);
    }

    protected override void Frame()
    {
        var goal = FightWatch.IsOn && IsFoughtBefore() ? Faint : 1;
        if (_shown == goal)
            return;
        _shown += Math.Clamp(goal - _shown, -Time.Delta / FadeSeconds, Time.Delta / FadeSeconds);
        board.Colour = new Color(Color.White, _shown);
        label.Colour = new Color(StageColours.Ink, _shown);
    }

    /// <summary>A fight further on hides nothing: the sign may tell how to get there.</summary>
    private bool IsFoughtBefore()
    {
        _before.Clear();
        Physics.CircleAll(Transform.Position.Flat(), Near, _before, GameLayers.Enemies);
        foreach (var collider in _before)
            if (collider.GetUp<EnemyBase>() is { isAlreadyDie: false })
                return true;
        return false;
    }
}
