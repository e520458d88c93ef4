namespace Duskfable.Game;

/// <summary>A number or a word that jumps up, floats and fades. In the world it stays where it appeared while the camera goes on.</summary>
public class DamageNumber : Component
{
    private const float PopSeconds = 0.12f, FadeShare = 0.35f, Scatter = 34;

    public Label label, shadow;
    public Group group;
    /// <summary>Before the number, or instead of it.</summary>
    public string word = "";
    public float seconds = 0.85f, rise = 80, size = 1;

    private Vector3? _world;
    private Vector2 _from;
    private float _age;

    public void Show(RectTransform place, int? number, bool inWorld)
    {
        Transform.Attach(MainEventsLog.Instance.HealthBarCanvas.Transform, keepWorld: false);
        label.Text = shadow.Text = number is { } value ? word + value : word;
        var start = place.CentreInWorld;
        _world = inWorld && Camera.Main is { } camera ? camera.ToWorld(Canvas.ToScreen(start)) : null;
        _from = new Vector2(Rng.Float(-Scatter, Scatter), Rng.Float(0, Scatter / 2)) + (_world is null ? start : Vector2.Zero);
        _age = 0;
        Place();
    }

    protected override void LateFrame()
    {
        _age += Time.Delta;
        if (_age >= seconds)
            Pool.Despawn(Entity);
        else
            Place();
    }

    private void Place()
    {
        var rect = (RectTransform)Transform;
        var done = _age / seconds;
        rect.AnchorMin = rect.AnchorMax = Vector2.Zero;
        rect.AnchoredPosition = (_world is { } place ? Canvas.Over(place) : Vector2.Zero) + _from + new Vector2(0, rise * (1 - MathF.Pow(1 - done, 3)));
        var pop = size * (_age < PopSeconds ? 0.5f + 0.8f * _age / PopSeconds : Math.Max(1, 1.3f - 3 * (_age - PopSeconds)));
        Transform.Scale = new Vector3(pop, pop, 1);
        group.Alpha = Math.Min(1, (1 - done) / FadeShare);
    }
}
