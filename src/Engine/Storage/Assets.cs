namespace Duskfable.Engine.Storage;

/// <summary>What content offers by path: pictures, sounds, prefabs and designers' data.</summary>
[Shell]
public static partial class Assets
{
    /// <summary>The asset, or null with an error line that names the path.</summary>
    public static T? Get<T>(string path) where T : class => throw new NotImplementedException();
    public static T[] All<T>(string folder = "") where T : class => throw new NotImplementedException();
    /// <summary>Offers an asset under a path; it is made at the first request.</summary>
    public static void Register<T>(string path, Func<T> make) where T : class => throw new NotImplementedException();
    /// <summary>Starts loading by address; the handle tells when it is done.</summary>
    public static AssetHandle<T> GetAsync<T>(string address) where T : class => throw new NotImplementedException();
}
