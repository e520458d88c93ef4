using System.Reflection;

namespace Duskfable.Game.Tests.Core;

public sealed class StageServicesTests : ContentTests
{
    public override void Dispose()
    {
        Host.Current?.Dispose();
        base.Dispose();
    }

    /// <summary>What a stage itself gives to its hub.</summary>
    private static readonly string[] GivenByTheStage =
        ["vongBaoVe", "LevelUpUI", "musicOnOffTxt", "nhacNen", "fadeInCoroutine", "playingHandle", "fadingHandle"];

    [Fact]
    public void Every_effect_and_sound_is_there()
    {
        using var host = new Host(new HostOptions { Scene = EffectsScene.Name });
        host.Step();
        Component?[] boards =
        [
            Scene.First<EffectController>(), Scene.First<AudioEnemy>(), Scene.First<AudioPlayer>(), Scene.First<AudioPlus>(), Scene.First<AudioManager>(),
            Scene.First<ThemeController>(), Scene.First<AudioAdressableManager>(),
        ];

        var missing = from board in boards
                      from field in board!.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
                      where !GivenByTheStage.Contains(field.Name) && IsMissing(field.GetValue(board))
                      select $"{board.GetType().Name}.{field.Name}";
        Assert.Empty(missing);
    }

    [Fact]
    public void Every_operation_plays_without_a_fault_even_many_times_at_once()
    {
        using var host = new Host(new HostOptions { Scene = EffectsScene.Name });
        host.Step();
        var show = Scene.First<EffectsShow>()!;
        for (var round = 0; round < 3; round++)
        {
            for (var i = 0; i < show.Operations.Count; i++)
                show.Play(i);
            host.Advance(0.3f);
        }

        host.Advance(10);
        Assert.Equal(0, Log.ErrorCount);
        Assert.DoesNotContain(Scene.All<ParticleSystem>(), system => system.IsAlive());
    }

    [Fact]
    public void Who_is_thrown_down_by_a_deadly_blow_is_still_heard_dying()
    {
        using var host = new Host(new HostOptions { Scene = EffectsScene.Name });
        host.Step();
        var sounds = Scene.First<AudioPlayer>()!;
        sounds.PlayerDie("");
        sounds.NgaNguaAudioPlay();
        Assert.Equal(("death", true), (sounds.AudioSource_Death.Clip!.Name, sounds.AudioSource_Death.Playing));
    }

    [Fact]
    public void Every_level_has_its_own_flourish()
    {
        using var host = new Host(new HostOptions { Scene = "b1" });
        host.Advance(0.2f);
        var flourish = EffectController.Instance.LevelUpUI!;
        for (var level = 1; level <= 2; level++)
        {
            EffectController.Instance.LevelUp(0, 0);
            Assert.True(flourish.Need<AudioSource>().Playing);
            for (var i = 0; i < 9; i++)
            {
                Time.Scale = 1; // the first cards stop the game
                host.Advance(0.5f);
            }
            Assert.False(flourish.Active);
        }
    }

    private static bool IsMissing(object? value) => value switch
    {
        null => true,
        AudioClip clip => clip.Files.Length == 0 || !clip.Files.All(file => File.Exists(Path.Combine(App.ContentFolder, "sound", file))),
        Array { Length: 0 } => true,
        AudioClip[] clips => clips.Any(IsMissing),
        List<AssetReference<AudioClip>> tracks => tracks.Count == 0 || tracks.Exists(track => IsMissing(Assets.Get<AudioClip>(track.Address))),
        _ => false,
    };
}
