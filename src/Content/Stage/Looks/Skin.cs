namespace Duskfable.Content;

/// <summary>
/// What a chapter draws in its own way: lanterns, gates, planks, gatehouses. Everything else looks as in the first one, and so do scenes
/// without a skin.
/// </summary>
internal sealed class Skin : Component
{
    private const string First = "stage";
    private const string FirstRoad = "roadside";

    private static Skin? _worn;

    private string _art = First;

    private static string Art => _worn.Alive()?._art ?? First;

    /// <summary>Dresses the stage that is being built, until it ends. Its things come after that.</summary>
    public static void Wear(StageTheme theme)
    {
        _worn = new Skin { _art = theme.Art };
        Scene.Add(new Entity("Skin").With(_worn));
        // Their templates keep the glow of the chapter in which they were built.
        Pickups.Register();
    }

    /// <summary>A piece by its path, "snow/gate".</summary>
    public static string Of(string name) => $"{FolderOf(name)}/{name}";

    public static string FolderOf(string name) => Has(Art, name) ? Art : First;

    /// <summary>The folder of a piece by the road that all chapters have: the tower, the cave, fences and banners.</summary>
    public static string RoadOf(string name) => Has(Art, name) ? Art : Has(Art + "-road", name) ? Art + "-road" : FirstRoad;

    private static bool Has(string folder, string name) => Pictures.Find($"{folder}/{name}") is not null;
}
