namespace Duskfable.Content;

/// <summary>A figure that stays behind where somebody has flown by, and grows fainter until it is gone.</summary>
internal sealed class Afterimage : Component
{
    private const float Strength = 0.24f;
    private const float Seconds = 1;

    public Puppet figure = null!;

    private float _left;

    protected override void Enabled() => _left = Seconds;

    protected override void Frame()
    {
        figure.Colour = new Color(Color.White, Strength * Math.Max(0, _left / Seconds));
        if (MyUtilities.RunsOut(ref _left))
            Pool.Despawn(Entity);
    }
}
