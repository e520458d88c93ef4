namespace Duskfable.Game;

/// <summary>A beam of lightning ("sét") that ends at the first thing in its way.</summary>
public class SetSet : Component
{
    private const float Longest = 20;
    private const float Width = 0.6f;
    private const float Gap = 0.2f;

    public Entity TiaSet;
    /// <summary>The point where the light of the beam ends.</summary>
    public Transform tip;
    public int layerMask = GameLayers.Ground;
    internal bool running = true, active = true;
    internal Transform hero;
    public BoxCollider coll;
    public AudioSource? aud;

    protected override void Started() => hero = NinjaMovementScript.Instance.Transform;

    protected override void Frame()
    {
        var near = HeroWatch.IsNear(Transform);
        if (near != active)
            Switch(near);
        if (running)
            Measure();
    }

    private void Switch(bool on)
    {
        active = running = TiaSet.Active = on;
        if (on)
            aud.Alive()?.Play();
        else
            aud.Alive()?.Stop();
    }

    private void Measure()
    {
        var from = coll.Transform;
        var wall = Physics.Ray(from.Position.Flat(), from.Up.Flat(), Longest, layerMask);
        var way = wall.Found ? wall.Distance : Longest;
        var size = new Vector2(Width, wall.Found ? way - Gap : way);
        if (coll.Size == size)
            return;
        (coll.Offset, coll.Size) = (new Vector2(0, way / 2), size);
        if (tip != null)
            tip.Position = from.Position + from.Up * way;
    }
}
