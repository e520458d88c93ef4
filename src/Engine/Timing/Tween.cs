namespace Duskfable.Engine.Timing;

/// <summary>A change over time that content sets up and code plays: a value, a move or a path.</summary>
[Shell]
public partial class Tween : Component
{
    public TweenKind kind;
    public Vector3[] points = [];
    public float from, to = 1, duration = 1, delay, speed = 1;
    public Ease ease = Ease.Linear;
    public bool playOnStart, realTime, discardAtEnd, loop, backAndForth;
    public EventList<float> Updated = new();
    public EventList Completed = new();

    public bool Playing => throw new NotImplementedException();
    public void Play() => throw new NotImplementedException();
    public void PlayBack() => throw new NotImplementedException();
    public void Pause() => throw new NotImplementedException();
    public void Restart() => throw new NotImplementedException();
}
