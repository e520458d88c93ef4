namespace Duskfable.Content;

/// <summary>The relics, "artifacts/atf001" to "artifacts/atf025", and the stages that may hold them.</summary>
internal static class Relics
{
    private const int Count = 25;

    public static void Register()
    {
        Assets.Register("relics", () => DataFiles.Read<ArtifactInfo[]>("artifacts"));
        for (var i = 0; i < Count; i++)
            Assets.Register($"artifacts/atf{i + 1:000}", new Relic(i).Build);
        Assets.Register(AtfSpawnTable.ResourcesPath, () => DataFiles.Read<AtfSpawnTable>("relics"));
    }

    private sealed record Relic(int Place)
    {
        public ArtifactData Build() => new() { artifactInfo = Assets.Get<ArtifactInfo[]>("relics")![Place] };
    }
}
