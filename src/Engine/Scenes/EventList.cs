namespace Duskfable.Engine.Scenes;

/// <summary>
/// Listeners of an event: first those that content has bound, then those that code has added, each in order.
/// They may come and go while the event is raised. What goes wrong in one reaches whoever raises, and the rest is skipped.
/// </summary>
public sealed class EventList : Listeners<Action>
{
    public void Raise()
    {
        var added = Added;
        foreach (var listener in Bound)
            listener.Hear(null);
        foreach (var listener in added)
            listener();
    }
}

/// <inheritdoc cref="EventList"/>
public sealed class EventList<A> : Listeners<Action<A>>
{
    public void Raise(A a)
    {
        var added = Added;
        foreach (var listener in Bound)
            listener.Hear(a);
        foreach (var listener in added)
            listener(a);
    }
}

/// <inheritdoc cref="EventList"/>
public sealed class EventList<A, B> : Listeners<Action<A, B>>
{
    public void Raise(A a, B b)
    {
        var added = Added;
        foreach (var listener in Bound)
            listener.Hear(a);
        foreach (var listener in added)
            listener(a, b);
    }
}
