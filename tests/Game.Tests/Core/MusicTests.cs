namespace Duskfable.Game.Tests.Core;

public sealed class MusicTests : ContentTests
{
    public override void Dispose()
    {
        Host.Current?.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Each_stage_begins_with_the_next_track_and_comes_back_to_its_own_after_a_boss()
    {
        var host = Begin(out var music, theme: 7);
        host.Advance(1.5f);
        Assert.Equal(("title", 0.6f), (music.AudioSource_Music_Main.Clip!.Name, music.AudioSource_Music_Main.Volume));

        host.Advance(1);
        Assert.Equal(1, Preferences.GetInt("Theme"));

        music.ThemeChangeBoss();
        host.Advance(0.5f);
        Assert.InRange(music.AudioSource_Music_Phu.Volume, 0.2f, 0.4f);
        host.Advance(1);
        Assert.Equal(("boss", 0.6f, false), (music.AudioSource_Music_Phu.Clip!.Name, music.AudioSource_Music_Phu.Volume, music.AudioSource_Music_Main.Playing));

        music.ThemeChangeClipRieng(new("victory")); // waits for the end of the fight
        host.Advance(1.5f);
        Assert.True(music.AudioSource_Music_Phu.Playing);
        music.KetThucBoss();
        host.Advance(1.5f);
        Assert.Equal(("victory", false), (music.AudioSource_Music_Main.Clip!.Name, music.AudioSource_Music_Phu.Playing));
    }

    [Fact]
    public void Only_the_last_of_two_requests_is_heard()
    {
        var host = Begin(out var music);
        host.Advance(3);
        music.ChuyenNhacTheoDiaChi(new("boss"));
        music.ChuyenNhacTheoDiaChi(new("menu"));
        host.Advance(2);
        Assert.Equal("menu", music.AudioSource_Music_Phu.Clip!.Name);
    }

    [Fact]
    public void Music_that_was_off_can_be_switched_on_in_the_stage()
    {
        using (new Host(new HostOptions { SaveFolder = Saves }))
            SoundSettings.MusicOn = false;

        var host = Begin(out var music);
        host.Advance(1);
        Assert.Equal((1, true), (Audio.Volume, music.AudioSource_Music_Main.Mute));

        music.MusicOnOff();
        host.Advance(1);
        Assert.Equal((1, false, true), (Audio.Volume, music.AudioSource_Music_Main.Mute, music.AudioSource_Music_Main.Playing));
        Assert.Equal(0.6f, music.AudioSource_Music_Main.Volume);
        Assert.True(SoundSettings.MusicOn);
    }

    [Fact]
    public void Whoever_wants_no_music_hears_the_storm()
    {
        using (new Host(new HostOptions { SaveFolder = Saves }))
            SoundSettings.MusicOn = false;

        var host = new Host(new HostOptions { Scene = "b16", SaveFolder = Saves });
        host.Advance(1);
        var storm = ThemeController.Instance.AudioSource_Music_Main;
        Assert.Equal((1, false, true), (Audio.Volume, storm.Mute, storm.Playing));
    }

    [Fact]
    public void A_track_that_changed_in_silence_is_as_loud_as_any_other()
    {
        var host = Begin(out var music);
        host.Advance(3);
        music.MusicOnOff();
        music.ThemeChangeBoss();
        host.Advance(30);
        music.MusicOnOff();
        host.Advance(1);
        Assert.Equal((0.6f, false), (music.AudioSource_Music_Phu.Volume, music.AudioSource_Music_Main.Playing));
    }

    [Fact]
    public void A_rest_is_the_moment_to_switch_the_music()
    {
        var host = new Host(new HostOptions { Scene = "b1", SaveFolder = Saves });
        host.Advance(1);
        MainEventsLog.Instance.PauseCanvas.Active = true;
        host.Advance(1);
        foreach (var (on, label) in new[] { (false, "OFF"), (true, "ON") })
        {
            host.Click("Music");
            host.Step(2);
            Assert.Equal((on, !on, 1), (SoundSettings.MusicOn, ThemeController.Instance.AudioSource_Music_Main.Mute, Audio.Volume));
            Assert.EndsWith(label, ThemeController.Instance.musicOnOffTxt!.Text);
        }
    }

    [Fact]
    public void A_zone_on_the_way_changes_the_music_once()
    {
        var host = Begin(out var music);
        host.Advance(3);
        var zone = Scene.Add(Prefabs.Build("scripts/music")!);
        Scene.Add(new Entity("hero") { Tag = GameTags.Player, Layer = GameLayers.Player }
            .With(new Body { GravityFactor = 0 }, new BoxCollider()));
        host.Advance(2);
        Assert.Equal(("stage-bamboo", true), (music.AudioSource_Music_Phu.Clip!.Name, zone.Alive() is null));
        Assert.Equal(0, Preferences.GetInt("Theme"));
    }

    [Fact]
    public void Who_stays_or_tries_again_never_hears_a_piece_five_times_running()
    {
        var host = Begin(out var music);
        var encores = new Encores("title", "story");
        Assert.Equal("title title title", string.Join(' ', Enumerable.Range(0, 3).Select(_ => encores.Begin())));
        music.Entity.With(encores);
        foreach (var piece in new[] { "title", "story" })
        {
            host.Advance(AudioClip.Get("title").Seconds + 2);
            Assert.Equal(piece, (music.MainPlaying ? music.AudioSource_Music_Main : music.AudioSource_Music_Phu).Clip!.Name);
        }

        music.Hush();
        host.Advance(4 * AudioClip.Get("story").Seconds + 2);
        Assert.False(music.AudioSource_Music_Main.Playing || music.AudioSource_Music_Phu.Playing);
    }

    [Fact]
    public void The_menu_takes_turns_with_its_pieces()
    {
        var host = new Host(new HostOptions { SaveFolder = Saves });
        var board = Scene.Add(MenuMusic.Build());
        var first = board.GetAll<AudioSource>()[0].Clip!;
        host.Advance(2 * first.Seconds + 1);
        Assert.NotEqual(first, board.GetAll<AudioSource>()[0].Clip);
        Assert.NotEqual(first, MenuMusic.Build().GetAll<AudioSource>()[0].Clip);
    }

    /// <summary>It begins while the scene is built, a long frame before anybody could turn it down.</summary>
    [Fact]
    public void The_menu_never_begins_louder_than_the_player_wants_it()
    {
        using var host = new Host(new HostOptions { SaveFolder = Saves });
        (SoundSettings.MusicOn, SoundSettings.Volume) = (false, 0.3f);
        var music = MenuMusic.Build().GetAll<AudioSource>()[0];
        Assert.Equal((true, 0.3f), (music.Mute, music.Volume));
    }

    private Host Begin(out ThemeController music, int theme = 0)
    {
        var host = new Host(new HostOptions { SaveFolder = Saves });
        if (theme > 0)
            Preferences.SetInt("Theme", theme);
        var controller = new ThemeController { AudioSource_Music_Main = new() { Loop = true }, AudioSource_Music_Phu = new() { Loop = true } };
        Scene.Add(new Entity("Library").With(new AudioAdressableManager
        {
            musicReferences = [new("title"), new("stage-bamboo")],
            bossMusicReferences = [new("boss")],
        }));
        Scene.Add(new Entity("Music").With(controller.AudioSource_Music_Main, controller.AudioSource_Music_Phu, controller));
        music = controller;
        return host;
    }
}
