namespace Duskfable.Engine.Storage;

/// <summary>
/// What content offers by path: pictures, sounds, prefabs and designers' data. The files of "art" and "sound" and all prefabs are here
/// by themselves; anything else is registered. An asset is made at its first request, once per game.
/// </summary>
public static class Assets
{
    static Assets()
    {
        AssetKind<Sprite>.UseFiles(Pictures.Find, () => Pictures.Names());
        AssetKind<AudioClip>.UseFiles(SoundList.Find, () => SoundList.Names);
        AssetKind<Entity>.UseFiles(name => Prefabs.Has(name) ? Prefabs.Get(name) : null, () => Prefabs.Names);
    }

    /// <summary>Each game makes its assets anew, so that what one has changed doesn't reach the next.</summary>
    internal static event Action? Forgetting;

    /// <summary>The asset, or null with an error line that names the path.</summary>
    public static T? Get<T>(string path) where T : class
    {
        T? asset = AssetKind<T>.Find(path, out var first);
        if (asset is null && first)
            Log.Error($"There is no {typeof(T).Name} \"{path}\".");
        return asset;
    }

    /// <summary>The same for a path that stands on a map: without an asset it throws, and names the nearest one that there is.</summary>
    public static T Expect<T>(string path) where T : class => AssetKind<T>.Find(path, out _)
        ?? throw new KeyNotFoundException($"there is no {typeof(T).Name} \"{path}\"{Spelling.Hint(path, AssetKind<T>.Paths(""))}");

    /// <summary>All of a type, in the order of their paths; of one folder, or everywhere.</summary>
    public static T[] All<T>(string folder = "") where T : class =>
        [.. AssetKind<T>.Paths(folder).Select(path => AssetKind<T>.Find(path, out _)).OfType<T>()];

    /// <summary>Offers an asset under a path; it is made at the first request.</summary>
    public static void Register<T>(string path, Func<T> make) where T : class => AssetKind<T>.Register(path, make);

    /// <summary>Starts loading by address; the handle tells when it is done.</summary>
    public static AssetHandle<T> GetAsync<T>(string address) where T : class => new(address);

    internal static void Reset() => Forgetting?.Invoke();
}
