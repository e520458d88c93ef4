using static Duskfable.Game.Optional;

namespace Duskfable.Game;

/// <summary>Taking control and giving it back, the pause, and the buttons that lead out of the stage.</summary>
public partial class MainEventsLog
{
    public const int RestartEnergy = 5;

    /// <summary>The play controls are there, so the keys count too.</summary>
    public bool HasControl => PlayCanvas == null || PlayCanvas.ActiveInScene;

    public void RemoveControl() => Hide(PlayCanvas, ShowUI);

    /// <summary>Not while he is dying, nor once he has won: a call that was meant for his last life or for the fight comes too late.</summary>
    public void GetControl()
    {
        if (Hero.isDieing || Hero.hasWon)
            return;
        if (freezzLevel)
        {
            freezzControl = freezzTimeTo;
            Fill(freezzSlide, 1);
        }
        ShowControls();
    }

    internal void ShowControls()
    {
        Show(PlayCanvas);
        Hide(ShowUI);
    }

    public void StopPlayer()
    {
        RemoveControl();
        Hero.StopMove();
    }

    public void HideUI()
    {
        Hide(PlayCanvas);
        Show(ShowUI);
    }

    public void disableMove() => Hero.StopMove();

    // ---- pause ----

    public void Pause()
    {
        Click_Sound_Play();
        StageTime.Hold(nameof(Pause));
        RemoveControl();
        Show(PauseCanvas);
        ShowWallet();
    }

    public void Resume()
    {
        StageTime.Release(nameof(Pause));
        // A rest warms nobody.
        ShowControls();
        Click_Sound_Play();
        Hide(PauseCanvas, currencyPanel);
    }

    public void BackToSetting()
    {
        Click_Sound_Play();
        Show(PauseCanvas);
        ShowWallet();
    }

    public void Click_Sound_Play() => Play(AudioSource_Click);
    public void Setting() => Click_Sound_Play();
    public void BackToRebornBoard() => Click_Sound_Play();

    /// <summary>What the player can spend on the board before him.</summary>
    public void ShowWallet()
    {
        Show(currencyPanel);
        if (CharacterStats.Instance is not { } profile)
            return;
        Write(GoldText, profile.playerGold.ToString());
        Write(DMText, profile.playerDiamond.ToString());
        Write(DMText1, profile.playerDiamond.ToString());
        Write(StaminaText, profile.playerEnergy.ToString());
    }

    // ---- leaving ----

    /// <summary>Begins the stage again, for an entry of the day or for energy.</summary>
    public void Restart()
    {
        if (Dungeon is { } dungeon)
        {
            if (dungeon.currentTotalTry <= 0)
            {
                NotifyMaterialManager.Instance?.SpawnNotification(NotifyMissingType.Dungeon);
                return;
            }
        }
        else if (CharacterStats.Instance is { } profile)
        {
            if (profile.playerEnergy < RestartEnergy)
            {
                EnergyPurchaseManager.Instance?.OpenPopUpEnergy();
                return;
            }
            profile.ConsumeStamina(RestartEnergy);
        }
        Reload();
    }

    /// <summary>Begins the stage again after an advertisement. In a dungeon that takes an entry all the same.</summary>
    public void RestartNoAd2() => Restart();

    private void Reload()
    {
        if (Dungeon is { } dungeon && CloudSaving.Instance != null)
            CloudSaving.SetInt(dungeon.Entry, dungeon.currentTotalTry - 1);
        BeginLeaving();
        MatchReport.TellPendingLoss(currentCheckPoint);
        LevelLeader.Instance.LoadThisLevel(Scene.Name);
    }

    public void RestartAdsDungeon()
    {
        if (Dungeon is { } dungeon)
            AdsController.Instance?.ShowRewardedAdWithPlacement(dungeon.Plays.AnotherRun);
    }

    public void BackToMain()
    {
        BeginLeaving();
        Scene.Load("Select");
    }

    public void BackToMainNoAds() => BackToMain();
    public void BackToMainNoAds2() => BackToMain();

    /// <summary>The hard way was chosen for this stage alone, and leads through stages that are won.</summary>
    public void NextLevel()
    {
        BeginLeaving();
        Preferences.SetInt(HardMode.Entry, 0);
        if (!SceneLoader.Has("b" + nextLevel))
        {
            Scene.Load("Select");
            return;
        }
        Scene.Load(LoadLevel.FirstSceneOf(int.Parse(nextLevel)));
    }

    private void BeginLeaving()
    {
        // Whoever has enough of a dungeon loses no more than whoever falls there.
        KeepDungeonTake();
        StageTime.ReleaseAll();
        Click_Sound_Play();
        Show(LoadingPanel);
    }
}
