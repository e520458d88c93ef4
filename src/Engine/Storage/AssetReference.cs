namespace Duskfable.Engine.Storage;

/// <summary>An address that content sets; an empty one is not valid.</summary>
public sealed class AssetReference<T>(string address = "") where T : class
{
    public string Address { get; } = address;
    public bool Valid => Address.Length > 0;
    public AssetHandle<T> Load() => Assets.GetAsync<T>(Address);
}
