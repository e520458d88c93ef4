namespace Duskfable.Content;

/// <summary>What the stage's controller plays by itself, and the few bars that speak at its great moments.</summary>
internal static class StageSounds
{
    /// <summary>Call it when the screens are there. Buttons are heard by themselves, so the controller has no click of its own.</summary>
    public static Entity Equip(MainEventsLog stage, EffectController effects)
    {
        var board = new Entity("StageSounds");
        stage.AudioSource_Event = board.Source();
        stage.AudioSource_Ting = board.Source();
        stage.AudioSource_SetGiat1 = board.Source();
        stage.AudioSource_SetGiat2 = board.Source();
        stage.AudioSource_EnemyXien = board.Source();
        stage.AudioSource_EnemyChem = board.Source();
        stage.AudioSource_Click_Failse = board.Source("fail");
        stage.AudioSource_Key = board.Source();
        stage.AudioSource_CanGat = board.Source("lever");

        stage.AudioClip_EnemyXienkk = AudioClip.Takes("bone-ready");
        stage.AudioClip_EnemyXienkg = AudioClip.Takes("monster-attack");
        stage.AudioClip_EnemyChem = AudioClip.Takes("enemy-slash");
        stage.AudioClip_EnemyChemK = AudioClip.Takes("enemy-slash");
        stage.AudioClip_Set = AudioClip.Takes("lightning-hit");
        stage.AudioClip_3mang = AudioClip.Get("bell");
        stage.tingtingDm = AudioClip.Get("gem-flow");
        stage.tingtingG = AudioClip.Get("gold-flow");
        stage.AudioClip_AnKey = AudioClip.Get("key");
        stage.AudioClip_NoKey = AudioClip.Get("fail");

        stage.FinishCavas.With(Sting(ChapterEnding.EndingWith(stage) > 0 ? "chapter" : "victory"));
        stage.GameOverCanvas.With(Sting("defeat"));
        effects.LevelUpUI = LevelUp();
        return board.Holding(effects.LevelUpUI);
    }

    /// <summary>Heard as soon as what it hangs on is shown.</summary>
    public static AudioSource Sting(string name) => new() { Clip = AudioClip.Get(name), PlayOnStart = true };

    /// <summary>Sounds when it is shown, and is hidden again after it, so that the next level is heard, too.</summary>
    private static Entity LevelUp()
    {
        var sting = Sting("level-up");
        var lasts = new ParticleSystem { Duration = sting.Clip!.Seconds };
        return new Entity("LevelUp") { Active = false }.With(sting, lasts, new AutoDestruct { Deactive = true });
    }
}
