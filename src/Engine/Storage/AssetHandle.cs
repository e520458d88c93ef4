namespace Duskfable.Engine.Storage;

/// <summary>An asset on its way; it is there from the next frame on. Release it when it is no longer used.</summary>
public sealed class AssetHandle<T> where T : class
{
    private Action<AssetHandle<T>>? _completed;
    private bool _released;

    internal AssetHandle(string address)
    {
        Address = address;
        if (Host.Current is { } host)
            host.Post(Complete);
        else
            Complete();
    }

    public string Address { get; }
    public bool Done { get; private set; }
    public bool Succeeded => Result is not null;
    /// <summary>Null until it is done, when there is no such asset, and once it is released.</summary>
    public T? Result { get; private set; }

    /// <summary>Calls back when it is done, at once when it is already.</summary>
    public void Then(Action<AssetHandle<T>> completed)
    {
        if (Done)
            completed(this);
        else
            _completed += completed;
    }

    public void Release()
    {
        _released = true;
        Result = null;
        _completed = null;
    }

    private void Complete()
    {
        Done = true;
        if (_released)
            return;
        Result = AssetKind<T>.Find(Address, out _);
        _completed?.Invoke(this);
    }
}
