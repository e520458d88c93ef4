namespace Duskfable.Engine.Storage;

/// <summary>All assets of one type, by path.</summary>
internal static class AssetKind<T> where T : class
{
    /// <summary>In the order of their paths, so that "all of a type" is the same in every run.</summary>
    private static readonly SortedDictionary<string, Func<T>> Makers = new(StringComparer.Ordinal);
    private static readonly Dictionary<string, T?> Made = [];
    private static Func<string, T?>? _findFile;
    private static Func<IEnumerable<string>>? _filePaths;

    static AssetKind() => Assets.Forgetting += Made.Clear;

    /// <summary>Files that offer themselves: one by its path, and the paths of all.</summary>
    public static void UseFiles(Func<string, T?> find, Func<IEnumerable<string>> paths) => (_findFile, _filePaths) = (find, paths);

    public static void Register(string path, Func<T> make)
    {
        Makers[path] = make;
        Made.Remove(path);
    }

    /// <summary>The asset or null. <paramref name="first"/> tells the first request for this path, which makes it.</summary>
    public static T? Find(string path, out bool first)
    {
        first = !Made.TryGetValue(path, out T? asset);
        // Files keep what they have made, and want to hear who asks for it.
        if (!first)
            return asset is null || Makers.ContainsKey(path) ? asset : _findFile?.Invoke(path);

        asset = Makers.TryGetValue(path, out Func<T>? make) ? make() : _findFile?.Invoke(path);
        Made[path] = asset;
        (asset as IAfterLoad)?.AfterLoad();
        return asset;
    }

    public static IEnumerable<string> Paths(string folder)
    {
        var start = folder.Length == 0 ? "" : folder.TrimEnd('/') + "/";
        IEnumerable<string> paths = _filePaths is null ? Makers.Keys : Makers.Keys.Union(_filePaths());
        return paths.Where(path => path.StartsWith(start, StringComparison.Ordinal)).Order(StringComparer.Ordinal);
    }
}
