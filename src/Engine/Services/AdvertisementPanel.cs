namespace Duskfable.Engine.Services;

/// <summary>The panel that stands in for an advertisement: a few seconds to wait, above everything else.</summary>
internal sealed class AdvertisementPanel : Component
{
    private static readonly Color Night = new(24, 20, 33);
    private static readonly Color Paper = new(244, 233, 211);

    private readonly float _seconds;
    private readonly Action<bool> _finished;
    private readonly Label _count;
    private float _end;
    private int _shown = -1;
    private bool _watched;

    private AdvertisementPanel(float seconds, Label count, Action<bool> finished)
    {
        _seconds = seconds;
        _count = count;
        _finished = finished;
    }

    public static Entity Build(float seconds, Action<bool> finished)
    {
        var count = new Label { Colour = Paper, FontSize = 56, Align = TextAlign.Centre };
        return new Entity("Advertisement", RectTransform.Filling())
            .With(new Canvas { Order = 10_000 }, new AdvertisementPanel(seconds, count, finished))
            .Holding(
                new Entity("Curtain", RectTransform.Filling()).With(new Image { Colour = Night, CatchesTouches = true }),
                new Entity("Count", new RectTransform { SizeDelta = new Vector2(900, 200) }).With(count));
    }

    /// <summary>The game stands still underneath.</summary>
    protected internal override void Started()
    {
        _end = Time.RealNow + _seconds;
        Time.Covered = Input.Covered = true;
    }

    protected internal override void Frame()
    {
        var left = (int)MathF.Ceiling(_end - Time.RealNow);
        if (left <= 0)
        {
            _watched = true;
            Entity.Destroy();
        }
        else if (left != _shown)
        {
            _shown = left;
            _count.Text = $"A word from the stage\n{left}";
        }
    }

    /// <summary>A scene that changes underneath closes the panel without a reward.</summary>
    protected internal override void Destroyed()
    {
        Time.Covered = Input.Covered = false;
        _finished(_watched);
    }
}
