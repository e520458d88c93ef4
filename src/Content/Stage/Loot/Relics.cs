namespace Duskfable.Content;

/// <summary>The relics, "artifacts/atf001" to "artifacts/atf025", and the stages that may hold them.</summary>
internal static class Relics
{
    private const int Count = 25;

    public static void Register()
    {
        for (var i = 1; i <= Count; i++)
            Assets.Register($"artifacts/{Id(i)}", new Relic(Id(i)).Build);
        Assets.Register(AtfSpawnTable.ResourcesPath, () => DataFiles.Read<AtfSpawnTable>("relics"));
    }

    private static string Id(int number) => $"atf{number:000}";

    private sealed record Relic(string Id)
    {
        public ArtifactData Build() =>
            new() { artifactInfo = new ArtifactInfo { name = Id, saveName = Id, artifactSprite = PropKit.Sprite("relic") } };
    }
}
