namespace Duskfable.Content;

/// <summary>A boss as his arena presents him, by his figure and the number of the stage that he ends.</summary>
internal sealed record BossShow(int Stage, string Figure, Func<Entity> Build)
{
    private static readonly Lazy<Dictionary<string, BossInfo>> Infos = new(ReadInfos);

    public BossInfo Info => Infos.Value.GetValueOrDefault(Figure) ?? throw new InvalidOperationException($"data/bosses.json doesn't know \"{Figure}\".");

    /// <summary>His stage, with the view that it has for his fight.</summary>
    public StageTheme Theme
    {
        get
        {
            var theme = CampaignStage.All[Stage - 1].Theme;
            return Pictures.Find($"{theme.Backdrop ?? theme.Art}/arena") is null ? theme : theme with { Behind = Themes.Arena };
        }
    }

    /// <summary>What his pictures are called, if not like his figure.</summary>
    public string Face { get; init; } = Figure;
    /// <summary>His hall has a roof, though his stage lies under the sky.</summary>
    public bool IsIndoors { get; init; }
    /// <summary>Of his hall where it is a scene of its own.</summary>
    public float Width { get; init; } = 32;

    private static Dictionary<string, BossInfo> ReadInfos()
    {
        var infos = DataFiles.Read<Dictionary<string, BossInfo>>("bosses");
        foreach (var (figure, info) in infos)
            if (!SoundList.Names.Contains(info.music))
                Log.Error($"data/bosses.json: there is no music \"{info.music}\" for {figure}{Spelling.Hint(info.music, SoundList.Names)}");
        return infos;
    }
}
