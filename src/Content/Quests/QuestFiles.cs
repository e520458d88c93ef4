namespace Duskfable.Content;

/// <summary>The quests that writers write: every file of the folder data/quests.</summary>
internal static class QuestFiles
{
    public const string Database = "quests";

    public static void Register() => Assets.Register(Database, Read);

    private static QuestDatabase Read()
    {
        var database = new QuestDatabase();
        foreach (var path in Directory.EnumerateFiles(Path.Combine(App.ContentFolder, "data", "quests"), "*.json").Order(StringComparer.Ordinal))
        {
            var name = "quests/" + Path.GetFileNameWithoutExtension(path);
            var file = DataFiles.Read<QuestFile>(name);
            try
            {
                file.Link();
            }
            catch (FormatException error)
            {
                throw new FormatException($"data/{name}.json: {error.Message}", error);
            }
            database.quests.AddRange(file.Quests);
        }
        return database;
    }
}
