namespace Duskfable.Engine.Scenes;

/// <summary>Listeners of an event: first those that content has bound, then those that code has added.</summary>
[Shell]
public sealed class EventList
{
    public void Bind(Component target, string operation, object? constant = null) => throw new NotImplementedException();
    public void Add(Action listener) => throw new NotImplementedException();
    public void Remove(Action listener) => throw new NotImplementedException();
    /// <summary>Removes what code has added; bound listeners stay.</summary>
    public void Clear() => throw new NotImplementedException();
    public void Raise() => throw new NotImplementedException();
}

/// <inheritdoc cref="EventList"/>
[Shell]
public sealed class EventList<A>
{
    public void Bind(Component target, string operation, object? constant = null) => throw new NotImplementedException();
    public void Add(Action<A> listener) => throw new NotImplementedException();
    public void Remove(Action<A> listener) => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
    public void Raise(A a) => throw new NotImplementedException();
}

/// <inheritdoc cref="EventList"/>
[Shell]
public sealed class EventList<A, B>
{
    public void Bind(Component target, string operation, object? constant = null) => throw new NotImplementedException();
    public void Add(Action<A, B> listener) => throw new NotImplementedException();
    public void Remove(Action<A, B> listener) => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
    public void Raise(A a, B b) => throw new NotImplementedException();
}
