namespace Duskfable.Game;

/// <summary>Eight hours of finds at once, some times a day. The patrol goes on meanwhile.</summary>
public partial class PatrolManager
{
    public const int STAMINA_QUICK_CLAIM = 5;
    private const int HOUR_QUICK_CLAIM = 8;
    private const int MINUTE_QUICK_CLAIM = 48;
    private const int StaminaClaimsADay = 3;
    private const int PlaysADay = 2;

    /// <summary>Left today.</summary>
    public int currentQuickClaimStamina, currentQuickClaimAds;

    public int QuickClaimGold => 60 * Hero.talentPatrolRewardVang + topCampaignReached * patrolDefaultGold * HOUR_QUICK_CLAIM;

    public void QuickClaimButton()
    {
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.ButtonClick);
        ShowQuickClaims();
        popUpQuickClaim.Open();
    }

    public void ClosePopUpQuickClaim() => popUpQuickClaim.Close();

    public void QuickClaimAds()
    {
        if (currentQuickClaimAds > 0)
            AdsController.Watch(QuangCaoType.Patrol, QuickClaim);
    }

    /// <summary>A short play was watched to its end.</summary>
    public void RewardQuickClaimAds()
    {
        if (currentQuickClaimAds <= 0)
            return;
        currentQuickClaimAds--;
        SaveQuickClaims();
        QuickClaim();
    }

    public void QuickClaimStamina()
    {
        if (currentQuickClaimStamina <= 0)
            return;
        if (Hero.playerEnergy < STAMINA_QUICK_CLAIM)
        {
            NotifyMaterialManager.Instance?.SpawnNotification(NotifyMissingType.Stamina);
            return;
        }
        currentQuickClaimStamina--;
        SaveQuickClaims();
        Hero.ConsumeStamina(STAMINA_QUICK_CLAIM);
        QuickClaim();
    }

    public void QuickClaim()
    {
        var funnel = ReceiveItemManager.Instance;
        funnel.AddItemReward(ItemUniversalID.GOLD, QuickClaimGold, true);
        int material = 0, pieces = 0;
        for (var draw = 0; draw < MINUTE_QUICK_CLAIM; draw++)
            if (MaterialChance > Rng.Int(0, 100))
                material++;
        for (var draw = 0; draw < HOUR_QUICK_CLAIM; draw++)
            if (Succeeds(EquipmentChance))
                pieces++;
        funnel.AddItemReward(ItemUniversalID.MATERIAL, material, true);
        funnel.AddItemReward(ItemUniversalID.ITEM_COMMON, pieces, true);
        funnel.OpenItemReceivePopUp();
        MissionManager.Instance?.IncreaseDailyEXPData(DailyQuestType.ClaimPatrol, 1);
        ShowQuickClaims();
    }

    private void InitPatrolQuickClaim()
    {
        if (CloudSaving.GetBool(CloudSaving.IS_CHECK_FIRST_TIME_QUICK_CLAIM) && CloudSaving.GetBool(CloudSaving.DAILY_QUICK_CLAIM_RESET))
        {
            currentQuickClaimStamina = CloudSaving.GetInt(CloudSaving.TOTAL_QUICK_CLAIM_STAMINA);
            currentQuickClaimAds = CloudSaving.GetInt(CloudSaving.TOTAL_QUICK_CLAIM_FREE);
        }
        else
        {
            currentQuickClaimStamina = StaminaClaimsADay;
            currentQuickClaimAds = PlaysADay;
            SaveQuickClaims();
            CloudSaving.SetBool(CloudSaving.IS_CHECK_FIRST_TIME_QUICK_CLAIM, true);
            CloudSaving.SetBool(CloudSaving.DAILY_QUICK_CLAIM_RESET, true);
        }
        ShowQuickClaims();
    }

    private void SaveQuickClaims()
    {
        CloudSaving.SetInt(CloudSaving.TOTAL_QUICK_CLAIM_STAMINA, currentQuickClaimStamina);
        CloudSaving.SetInt(CloudSaving.TOTAL_QUICK_CLAIM_FREE, currentQuickClaimAds);
    }
}
