namespace Duskfable.Content;

/// <summary>What every stage needs besides its ground: effects, sounds and music.</summary>
public static class StageServices
{
    private static readonly string[] Tracks = ["stage-bamboo", "stage-terraces"];
    private static readonly string[] BossTracks = ["boss"];
    private static readonly string[] SuperBossTracks = ["boss-great"];

    public static Entity[] Build(string? track = null, string? encore = null) =>
        [EffectsHub.Build(), SoundBoards.Enemies(), SoundBoards.Hero(), SoundBoards.Things(), SoundBoards.Interface(), StageParticles.Build(), Music(track, encore)];

    private static Entity Music(string? track, string? encore)
    {
        var music = new Entity("Music");
        if (track is not null && encore is not null)
        {
            var encores = new Encores(track, encore);
            music.With(encores);
            track = encores.Begin();
        }
        return music.With(
            new FightWatch(), new FightMusic(),
            new AudioAdressableManager
            {
                musicReferences = References(track is null ? Tracks : [track]),
                bossMusicReferences = References(BossTracks),
                superBossMusicReferences = References(SuperBossTracks),
            },
            new ThemeController
            {
                AudioSource_Music_Main = music.Source(loop: true),
                AudioSource_Music_Phu = music.Source(loop: true),
                AudioSource_Music_Lua = music.Source("campfire", loop: true),
                BaoTuyetOutsiteClip = new("storm-outside"),
                BaoTuyetInsiteClip = new("storm-inside"),
            });
    }

    private static List<AssetReference<AudioClip>> References(string[] names) => [.. names.Select(name => new AssetReference<AudioClip>(name))];
}
