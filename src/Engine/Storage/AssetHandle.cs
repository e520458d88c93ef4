namespace Duskfable.Engine.Storage;

/// <summary>An asset on its way; release it when it is no longer used.</summary>
[Shell]
public sealed class AssetHandle<T> where T : class
{
    public bool Done => throw new NotImplementedException();
    public bool Succeeded => throw new NotImplementedException();
    public T? Result => throw new NotImplementedException();
    public void Release() => throw new NotImplementedException();
}
