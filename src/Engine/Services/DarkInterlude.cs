namespace Duskfable.Engine.Services;

/// <summary>A dark screen for a while, where nobody has anything to show.</summary>
internal sealed class DarkInterlude : Interlude
{
    private const float Seconds = 3;

    private static readonly Color Night = new(24, 20, 33);

    private float _end;

    public static Entity Build() => new Entity("Interlude", RectTransform.Filling()).With(
        new Canvas { Order = 10_000 }, new Image { Colour = Night, CatchesTouches = true }, new DarkInterlude());

    protected internal override void Started()
    {
        base.Started();
        _end = Time.RealNow + Seconds;
    }

    protected internal override void Frame()
    {
        base.Frame();
        if (Time.RealNow >= _end)
            End();
    }
}
