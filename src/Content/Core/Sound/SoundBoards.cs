namespace Duskfable.Content;

/// <summary>Every stage has these: the voices of enemies and hero, the noises of things, and the sounds of menus and elements.</summary>
public static class SoundBoards
{
    private const int Voices = 4;

    public static Entity Enemies()
    {
        var board = new Entity("EnemySounds");
        return board.With(new AudioEnemy
        {
            enemyAudioSource = board.Sources(Voices),
            enemyThanKinhAudioSource = board.Sources(Voices),
            LinhOmBomAudiosource = board.Source(),
            MonsterAudioSource = board.Source(),
            SamuraiAudioSource = board.Source(),
            XuongAudioSource = board.Source(),
            ClipKeu1Tieng = AudioClip.Takes("enemy-shout"),
            ClipKeu1TiengMonster = AudioClip.Takes("monster-shout"),
            ClipKeu1TiengSamurai = AudioClip.Takes("samurai-shout"),
            ClipAttackThanKinh = AudioClip.Takes("enemy-strong-2"),
            ClipAttackStrong = AudioClip.Takes("enemy-strong"),
            ClipAttackNormal = AudioClip.Takes("enemy-attack"),
            ClipAttackRanger = AudioClip.Takes("enemy-aim"),
            ClipAttackLienTuc = AudioClip.Takes("enemy-flurry"),
            ClipAttackQuayTay = AudioClip.Takes("enemy-spin"),
            ClipAttackMonster = AudioClip.Takes("monster-attack"),
            ClipAttackNemBom = AudioClip.Takes("enemy-throw"),
            ClipAttackSamuraiChem = AudioClip.Takes("samurai-slash"),
            ClipAttackSamuraiDa = AudioClip.Takes("samurai-kick"),
            ClipAttackSamuraiLenKhien = AudioClip.Takes("samurai-guard"),
            ClipChet = AudioClip.Takes("enemy-death"),
            ClipChetThanKinh = AudioClip.Takes("enemy-death-2"),
            ClipChetDash = AudioClip.Takes("enemy-cut"),
            ClipChetMonster = AudioClip.Takes("monster-death"),
            ClipChetSamurai = AudioClip.Takes("samurai-death"),
            ClipChetXuongNo = AudioClip.Takes("bones-shatter"),
            ClipChetNemBom = AudioClip.Takes("enemy-death"),
            ClipNoBom = AudioClip.Takes("explosion-small"),
            ClipNoBomMonster = AudioClip.Takes("explosion-big"),
            ClipNoBomSumurai = AudioClip.Takes("explosion-small"),
            ClipOmBomChay = AudioClip.Takes("fuse"),
            ClipSamuraiXuatHien = AudioClip.Takes("samurai-enter"),
        });
    }

    public static Entity Hero()
    {
        var board = new Entity("HeroSounds");
        return board.With(new AudioPlayer
        {
            AudioSource_Jump = board.Source("jump"),
            AudioSource_Voice_Jump = board.Source(),
            AudioSource_Dash = board.Source("dash"),
            AudioSource_Eff_Chem = board.Source("slash"),
            AudioSource_FootStep = board.Source(),
            AudioSource_DashOk = board.Source(),
            AudioSource_baygau2 = board.Source("trap-snap"),
            AudioSource_Checkpoint = board.Source(),
            AudioSource_Death = board.Source(),
            AudioSource_NhayXuongNuoc = board.Source(),
            AudioSource_PhiMoc = board.Source(),
            AudioSource_DashQuayVe = board.Source(),
            AudioSource_Voice_Chem = board.Source(),
            AudioSource_SitDown = board.Source("sit"),
            AudioSource_Land = board.Source("land"),
            AudioSource_Hurt = board.Source(),
            AudioClip_Hurt = AudioClip.Takes("hurt"),
            AudioClip_Voice_Jump = AudioClip.Takes("hero-jump"),
            AudioClip_FootStep = AudioClip.Takes("step-grass"),
            AudioClip_DashOk = AudioClip.Takes("hero-win"),
            AudioClip_DinhBayGau = AudioClip.Takes("hero-pain"),
            AudioClip_CheckpointVoice = AudioClip.Takes("hero-back"),
            AudioClip_Chem = AudioClip.Takes("hero-slash"),
            AudioClip_Death = AudioClip.Takes("death"),
            AudioClip_DeathDoc = AudioClip.Takes("death-poison"),
            AudioClip_DeathChay = AudioClip.Takes("death-fire"),
            AudioClip_DeathKillZone = AudioClip.Takes("death-fall"),
            AudioClip_NgaNgua = AudioClip.Get("knocked-down"),
            AudioClip_NhayXuongNuoc = AudioClip.Get("into-water"),
            AudioClip_NhayLenNuoc = AudioClip.Get("out-of-water"),
            AudioClip_PhiMoc = AudioClip.Get("throw"),
            AudioClip_MocDinh = AudioClip.Get("hook"),
            AudioClip_Voice_TiepDat = AudioClip.Get("hero-land"),
            AudioClip_DashQuayVe = AudioClip.Get("shadow-return"),
        });
    }

    public static Entity Things()
    {
        var board = new Entity("ThingSounds");
        return board.With(new AudioPlus
        {
            RungAudioSource = board.Sources(3),
            UychAudioSource = board.Sources(3),
            DanSpamAudioSource = board.Sources(4),
            DapCuaAudioSource = board.Source("door-kick"),
            CuaKeyAudioSource = board.Source(),
            SapNhaAudioSouurce = board.Source("collapse", loop: true),
            DatutAudioSource = board.Source(),
            Rung01Clip = AudioClip.Takes("rumble"),
            Rung02Clip = AudioClip.Takes("rumble-deep"),
            Rung03Clip = AudioClip.Takes("debris"),
            Rung04Clip = AudioClip.Takes("stomp"),
            Rung05Clip = AudioClip.Takes("stone-sink"),
            DapDatClip = AudioClip.Takes("stomp"),
            DatutClip = AudioClip.Takes("stone-sink"),
            CuaKeyLenClip = AudioClip.Get("gate"),
            CuaKeyLenXongClip = AudioClip.Get("gate-stop"),
            SapCuaClip = AudioClip.Get("door-slam"),
            DanBang_Clip = AudioClip.Get("launch-ice"),
            DanDoc_Clip = AudioClip.Get("launch-poison"),
            DanLua_Clip = AudioClip.Get("launch-fire"),
        });
    }

    /// <summary>The sounds of menus and elements. The first source is for music, which a stage has from elsewhere.</summary>
    public static Entity Interface(string music = "")
    {
        var board = new Entity("AudioManager");
        var track = new AudioSource { Loop = true, PlayOnStart = true };
        // It sounds before the manager starts, and a scene's first frame is long.
        if (music.Length > 0)
            (track.Clip, track.Volume, track.Mute) = (AudioClip.Get(music), SoundSettings.Volume, !SoundSettings.MusicOn);
        return board.With(track, new AudioSource { RingsOut = true }, new AudioManager
        {
            themeMusicClips = [.. MenuMusic.Pieces.Select(AudioClip.Get)],
            vfxClips =
            [
                AudioClip.Get("button"), AudioClip.Get("tab"), AudioClip.Get("coin"), AudioClip.Get("buy"), AudioClip.Get("claim"), AudioClip.Get("popup"),
                AudioClip.Get("fail"), AudioClip.Get("chest-open"), AudioClip.Get("gold-flow"), AudioClip.Get("gem-flow"), AudioClip.Get("energy-flow"),
                AudioClip.Get("equip"), AudioClip.Get("unequip"), AudioClip.Get("upgrade"), AudioClip.Get("talent-hop"), AudioClip.Get("talent-found"),
                AudioClip.Get("buy"), AudioClip.Get("scroll"), AudioClip.Get("forge-open"), AudioClip.Get("set-out"), AudioClip.Get("card-flip"),
                AudioClip.Get("notification"), AudioClip.Get("tab"),
            ],
            audioSourceInGame = board.Source(),
            audioSourceVFX = board.Source(),
            audiSourceVFXToHon = board.Source(),
            audioSourceBossChet = board.Source(),
            elementVFX = [AudioClip.Get("ice-hit"), AudioClip.Get("dark-hit"), AudioClip.Get("lightning-hit")],
            cucPowerClip = AudioClip.Get("power-orb"),
            chillingBlastClip = AudioClip.Get("ice-burst"),
            normalBlastClip = AudioClip.Get("explosion-small"),
        });
    }

    /// <summary>A source on a child of its own, which may carry the sound that it always plays.</summary>
    internal static AudioSource Source(this Entity board, string clip = "", bool loop = false)
    {
        var source = new AudioSource { Clip = clip.Length == 0 ? null : AudioClip.Get(clip), Loop = loop };
        board.Holding(new Entity("source").With(source));
        return source;
    }

    internal static AudioSource[] Sources(this Entity board, int count)
    {
        var sources = new AudioSource[count];
        for (var i = 0; i < count; i++)
            sources[i] = board.Source();
        return sources;
    }
}
