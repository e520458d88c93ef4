namespace Duskfable.Content;

/// <summary>The quests that writers write, and the people whom one gets to know by them: every file of the folder data/quests.</summary>
public static class QuestFiles
{
    public const string Quests = "quests";
    public const string Faces = "faces";

    public static void Register()
    {
        Assets.Register(Quests, () => new QuestDatabase { quests = [.. ReadAll().SelectMany(file => file.Quests)] });
        Assets.Register(Faces, () => new NPCProfileDatabase
        {
            profiles = [.. Assets.Get<QuestDatabase>(Quests)!.quests.Select(quest => quest.profile).OfType<NPCProfileData>()],
        });
    }

    public static IEnumerable<string> Names => Directory.EnumerateFiles(Path.Combine(App.ContentFolder, "data", "quests"), "*.json")
        .Order(StringComparer.Ordinal).Select(path => "quests/" + Path.GetFileNameWithoutExtension(path));

    private static IEnumerable<QuestFile> ReadAll() => Names.Select(Read);

    public static QuestFile Read(string name)
    {
        var file = DataFiles.Read<QuestFile>(name);
        try
        {
            file.Link($"data/{name}.json");
        }
        catch (FormatException error)
        {
            throw new FormatException($"data/{name}.json: {error.Message}", error);
        }
        return file;
    }
}
