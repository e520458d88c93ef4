namespace Duskfable.Content;

/// <summary>
/// What a chapter or a place draws in its own way: lanterns, gates, jars, planks, gatehouses. Everything else looks as in the first
/// chapter, and so do scenes without a skin.
/// </summary>
internal sealed class Skin : Component
{
    private const string First = "stage";
    private const string FirstRoad = "roadside";
    private const string Doors = "doors";

    private static Skin? _worn;

    /// <summary>Where its pieces are looked for, one folder after the other.</summary>
    private string[] _folders = [];

    /// <summary>The folder of the stage's view, where the gatehouse lies that only it has.</summary>
    private string _view = First;

    private Color _air = Color.White;

    /// <summary>The colour of the place's air, which tints what is drawn pale for that.</summary>
    public static Color Air => _worn.Alive()?._air ?? Color.White;

    /// <summary>Dresses the stage that is being built, until it ends. Its things come after that.</summary>
    public static void Wear(StageTheme theme)
    {
        _worn = new Skin
        {
            _folders = [theme.Place ?? theme.Art, theme.Art, theme.Art + "-road"], _view = theme.Backdrop ?? theme.Art, _air = new Color(theme.Haze, 255),
        };
        Scene.Add(new Entity("Skin").With(_worn));
    }

    /// <summary>A piece by its path, "snow/gate".</summary>
    public static string Of(string name) => $"{FolderOf(name)}/{name}";

    public static string FolderOf(string name) => Find(name) ?? First;

    /// <summary>The folder of a piece by the road that all chapters have: the tower, the cave, fences and banners.</summary>
    public static string RoadOf(string name) => Seen(name) ?? Find(name) ?? FirstRoad;

    /// <summary>The folder of what bars the road below a gatehouse: its frame, its slab, its grille.</summary>
    public static string DoorOf(string name) => Seen(name) ?? Doors;

    private static string? Seen(string name) =>
        _worn.Alive() is { } skin && Pictures.Find($"{skin._view}/{name}") is not null ? skin._view : null;

    private static string? Find(string name) =>
        _worn.Alive() is { } skin ? Array.Find(skin._folders, folder => Pictures.Find($"{folder}/{name}") is not null) : null;
}
