namespace Duskfable.Game;

/// <summary>One crow: it sits, or flies about where its flock roams.</summary>
public class Crow : Component
{
    private const float Beat = 0.12f;
    private const float Near = 0.4f;
    private const float Agility = 2.5f;

    /// <summary>Sitting, and its wings up and down.</summary>
    public Sprite sitting, up, down;
    public SpriteRenderer picture;
    public float speed = 6;

    internal CrowFlock? flock;
    /// <summary>The place where the crow sits or wants to sit; null while it roams.</summary>
    internal Transform? spot;
    internal bool isSitting;

    private Vector2 _velocity, _goal;
    private float _beat;

    /// <summary>A crow without a flock sits where it was put.</summary>
    protected override void Started()
    {
        if (flock == null)
            isSitting = true;
        else
            _goal = flock.AnyPlace();
    }

    protected override void Frame()
    {
        if (isSitting)
            return;
        var place = Transform.Position.Flat();
        var goal = spot != null ? spot.Position.Flat() : _goal;
        if (Vector2.Distance(place, goal) < Near)
        {
            if (spot != null)
            {
                Sit();
                return;
            }
            _goal = flock!.AnyPlace();
        }
        var wanted = Vector2.Normalize(goal - place) * speed;
        _velocity += (wanted - _velocity) * Math.Min(1, Agility * Time.Delta);
        if (spot != null && Vector2.Distance(place, goal) < speed / Agility)
            _velocity = wanted * 0.6f;
        Transform.Position += (_velocity * Time.Delta).Deep();
        picture.MirrorX = _velocity.X > 0;
        _beat += Time.Delta;
        picture.Sprite = _beat % (2 * Beat) < Beat ? up : down;
    }

    /// <summary>Startles up, away from the ground.</summary>
    public void Scare()
    {
        spot = null;
        if (!isSitting || flock is null)
            return;
        isSitting = false;
        _velocity = new Vector2(Rng.Float(-3, 3), Rng.Float(4, 7));
        _beat = Rng.Float(0, Beat);
        _goal = flock.AnyPlace();
    }

    public void Land(Transform where) => spot = where;

    /// <summary>Sits where it wants to, at once.</summary>
    public void Sit()
    {
        isSitting = true;
        picture.Sprite = sitting;
        Transform.Position = spot!.Position;
    }
}
