using static Duskfable.Game.Optional;

namespace Duskfable.Game;

/// <summary>Lives, death and the offer of a revive.</summary>
public partial class MainEventsLog
{
    public const int GemsForRevive = 100;

    /// <summary>What each revive adds to the price of the next, in gold.</summary>
    private const int DearerRevive = 1000;
    /// <summary>A revived hero stands on his feet again when his victory is shown.</summary>
    private const float BeforeEnd = 3;

    public int Life;
    /// <summary>How many more revives are offered ("lần hồi sinh"), and what the next one costs in gold.</summary>
    public int LanHs = 2, giaHs = 3000;

    private readonly LifeIcons _lifeIcons = new();

    public void KhoiTaiHPIcon()
    {
        if (CharacterStats.Instance is { isNhanThemMotMang: true })
            Life++;
        _lifeIcons.Show(Life, HealthIcon, HealthIconTransform);
        ShowLives();
    }

    /// <summary>One more icon, before the life itself is counted.</summary>
    public void AddHpIcon() => _lifeIcons.Add(Life, HealthIcon, HealthIconTransform);

    public void RemoveHealthIcon() => _lifeIcons.RemoveLast();

    private void ShowLives()
    {
        Write(Life_bar, Life.ToString());
        Write(Life_bar1, Life.ToString());
    }

    // ---- death and return ----

    public void PlayerDied(string kind)
    {
        Life = Math.Max(0, Life - 1);
        RemoveHealthIcon();
        ShowLives();
        chet++;
        Keep(("_Gold", coin), ("_DM", dM), ("_Chet", chet));
        EmptyFills();
        BienHinh(0);
    }

    /// <summary>All his skills are ready again, also the mask that he lost only after his fall.</summary>
    public void ComeBackCP()
    {
        EmptyFills();
        Keep(("_Gold", coin), ("_DM", dM));
        // Who died at a fire didn't hear the storm return when he left it.
        if (freezzing && ThemeController.Instance is { vol2: > 0 } music)
            music.TangAm();
    }

    public void HetMang()
    {
        Play(AudioSource_Event, AudioClip_3mang);
        CallLater(nameof(chuahoisinh), 0.7f);
    }

    /// <summary>Not revived yet ("chưa hồi sinh"): an offer where there is one, else the end.</summary>
    public void chuahoisinh()
    {
        if (lvBoss || LanHs < 1)
        {
            EndRun();
            return;
        }
        if (Dungeon is { } dungeon)
            dungeon.OpenHoiSinhPopUp();
        else
            OfferRevive();
    }

    private void OfferRevive()
    {
        ShowWallet();
        Show(HoiSinhCanvas);
        Write(mangchet, chet.ToString());
        Write(giaHsTxt, giaHs.ToString());
        MatchReport.ExpectLoss(currentLevel);
    }

    private void EndRun()
    {
        ShowWallet();
        Show(GameOverCanvas);
        MatchReport.Lose("Level: " + currentLevel, currentCheckPoint);
    }

    // ---- the buttons of the offer ----

    public void liveGold()
    {
        if (coin < giaHs)
        {
            Play(AudioSource_Click_Failse);
            return;
        }
        coin -= giaHs;
        Keep(("_Gold", coin));
        ShowCoins();
        LanHs--;
        giaHs += DearerRevive;
        hoisinh();
        TingTingG();
    }

    public void liveDm()
    {
        if (CharacterStats.Instance is not { } profile)
            return;
        Log.Info(profile.playerDiamond.ToString());
        if (profile.playerDiamond < GemsForRevive)
        {
            Play(AudioSource_Click_Failse);
            NotifyMaterialManager.Instance?.SpawnNotification(NotifyMissingType.Gem);
            return;
        }
        profile.DecreaseGem(GemsForRevive);
        ShowWallet();
        LanHs--;
        hoisinh();
        TingTingDM();
    }

    public void liveAds() => AdsController.Watch(QuangCaoType.Reborn, () => Play(AudioSource_Click_Failse));

    public void XemAdHoiSinh(bool completed)
    {
        if (!completed)
        {
            Play(AudioSource_Click_Failse);
            return;
        }
        LanHs--;
        giaHs += DearerRevive;
        hoisinh();
    }

    /// <summary>Declined: the run is over, and the loss stays standing until the player restarts or leaves.</summary>
    public void nothanks()
    {
        Click_Sound_Play();
        Hide(HoiSinhCanvas);
        Show(GameOverCanvas);
    }

    public void hoisinhroi() => Hide(HoiSinhCanvas);

    public void TingTingG() => Play(AudioSource_Ting, tingtingG);
    public void TingTingDM() => Play(AudioSource_Ting, tingtingDm);

    /// <summary>A revive was granted.</summary>
    public void hoisinh()
    {
        Log.Info(LanHs.ToString());
        Hide(HoiSinhCanvas, currencyPanel);
        hoisinh1mang();
        MatchReport.ForgetLoss();
    }

    /// <summary>One life, as the dungeons grant it.</summary>
    public void hoisinh1mang()
    {
        Write(giaHsTxt, giaHs.ToString());
        Life = 1;
        Hero.HoiSinhLuon();
        KhoiTaiHPIcon();
        if (_endWaits)
            CallLater(nameof(BossPhase2), BeforeEnd);
    }

    /// <summary>
    /// The last opponent has fallen. Whoever spent his last life on it gets up once more, whatever board has asked him meanwhile: the victory
    /// counts.
    /// </summary>
    public void RiseAsWinner()
    {
        if (!Hero.isDieing || Life > 0)
            return;
        Hero.CancelCalls(nameof(Hero.iHetMang));
        CancelCalls(nameof(chuahoisinh));
        Hide(GameOverCanvas);
        hoisinh();
    }

    public void BackToMainNoAds2Lose()
    {
        BackToMain();
        MatchReport.TellPendingLoss(currentCheckPoint);
    }

    public void EnterCheckPoint() => currentCheckPoint++;
}
