namespace Duskfable.Engine.Scenes;

/// <summary>What the event lists share. The arrays are replaced, never changed, so that a running raise keeps its own.</summary>
public abstract class Listeners<T> : ICopied where T : Delegate
{
    private protected BoundListener[] Bound { get; private set; } = [];
    private protected T[] Added { get; private set; } = [];

    internal bool IsEmpty => Bound.Length + Added.Length == 0;

    /// <summary>Calls an operation of a component by name. Copies of the target's tree call their own.</summary>
    public void Bind(Component target, string operation, object? constant = null)
    {
        if (Operation.Find(target.GetType(), operation) is null)
            throw new ArgumentException($"{target.GetType().Name} has no operation \"{operation}\" with one parameter or none.", nameof(operation));
        Bound = [.. Bound, new BoundListener(target, operation, constant)];
    }

    public void Add(T listener) => Added = [.. Added, listener];

    public void Remove(T listener)
    {
        var place = Array.IndexOf(Added, listener);
        if (place >= 0)
            Added = [.. Added[..place], .. Added[(place + 1)..]];
    }

    /// <summary>Removes what code has added; bound listeners stay.</summary>
    public void Clear() => Added = [];

    object ICopied.CopyFor(EntityCopy copy)
    {
        var twin = (Listeners<T>)MemberwiseClone();
        twin.Added = [];
        twin.Bound = Array.ConvertAll(Bound, listener => listener.For(copy));
        return twin;
    }
}
