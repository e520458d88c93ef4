namespace Duskfable.Content;

/// <summary>
/// What a chapter or a place draws in its own way: lanterns, gates, jars, planks, gatehouses. Everything else looks as in the first
/// chapter, and so do scenes without a skin.
/// </summary>
internal sealed class Skin : Component
{
    private const string First = "stage";
    private const string FirstRoad = "roadside";

    private static Skin? _worn;

    /// <summary>Where its pieces are looked for, one folder after the other.</summary>
    private string[] _folders = [];

    /// <summary>Dresses the stage that is being built, until it ends. Its things come after that.</summary>
    public static void Wear(StageTheme theme)
    {
        _worn = new Skin { _folders = [theme.Place ?? theme.Art, theme.Art, theme.Art + "-road"] };
        Scene.Add(new Entity("Skin").With(_worn));
        // Their templates keep the glow of the chapter in which they were built.
        Pickups.Register();
    }

    /// <summary>A piece by its path, "snow/gate".</summary>
    public static string Of(string name) => $"{FolderOf(name)}/{name}";

    public static string FolderOf(string name) => Find(name) ?? First;

    /// <summary>The folder of a piece by the road that all chapters have: the tower, the cave, fences and banners.</summary>
    public static string RoadOf(string name) => Find(name) ?? FirstRoad;

    private static string? Find(string name) =>
        _worn.Alive() is { } skin ? Array.Find(skin._folders, folder => Pictures.Find($"{folder}/{name}") is not null) : null;
}
