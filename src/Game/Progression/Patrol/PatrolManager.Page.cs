using System.Globalization;

namespace Duskfable.Game;

/// <summary>What the player sees of the patrol: the walk, what lies in the basket, and the sheet to take it.</summary>
public partial class PatrolManager
{
    /// <summary>The basket: gold first, then material, then pieces.</summary>
    public ReceiveItemSlot[] contentScrollPatrolReceive = [];
    public Label patrolTimeText, goldPerHourText, itemRewardAmountText, findsText, greeting;
    public Image timeBar;
    /// <summary>The basket, and what stands there while it is empty.</summary>
    public Entity mainReceivePatrolRewardPanel, textNoItemAvailable;

    public Button claimPatrolButton;
    public Label claimPatrolButtonText;

    public Room patrolPanel;
    public PaperPanel popUpQuickClaim;
    public DailyUses quickClaimAdsButton, quickClaimStaminaButton;
    public Label textCountCurrentClaimAds, textCountCurrentClaimStamina, textCountGoldReward;

    public void RefreshHourEarn() => goldPerHourText.Text = $"{GoldPerHour.ToString(CultureInfo.InvariantCulture)}/H";

    public void UpdatePatrolUI()
    {
        ShowTime();
        var gold = NumberShortener.FormatNumber(CurrentGoldPatrols);
        itemRewardAmountText.Text = gold;
        var hasFinds = patrolTimerReward >= MaterialStep;
        mainReceivePatrolRewardPanel.Active = hasFinds;
        textNoItemAvailable.Active = !hasFinds;
        if (hasFinds)
            FillBasket();
        var finds = hasFinds ? materialArray.Sum() + equipmentListPatrol.Count : 0;
        findsText.Text = finds switch { 0 => "", 1 => "and one other find", _ => $"and {finds} other finds" };
        MenuNotifyManager.Show(NotifyPlace.Patrol, claimCoodownTimer == 0);
    }

    public void ClosePatrol() => patrolPanel.Close();

    private void ShowTime()
    {
        var passed = TimeSpan.FromSeconds(patrolTimerReward);
        patrolTimeText.Text = $"Patrol Time: {(int)passed.TotalHours}H {passed.Minutes}M {passed.Seconds}S";
        timeBar.Fill = (float)patrolTimerReward / MAX_TIME_REWARD;
        var wait = TimeSpan.FromSeconds(claimCoodownTimer);
        greeting.Text = claimCoodownTimer == 0 ? "Welcome home" : "Out on the road";
        claimPatrolButton.Usable = claimCoodownTimer == 0;
        claimPatrolButtonText.Text = claimCoodownTimer == 0 ? "Claim" : $"{wait.Minutes}M {wait.Seconds}S";
    }

    private void FillBasket()
    {
        var funnel = ReceiveItemManager.Instance;
        var used = 0;
        funnel.Fill(Next(), ItemUniversalID.GOLD, CurrentGoldPatrols);
        for (var slot = 0; slot < materialArray.Length; slot++)
            if (materialArray[slot] > 0)
                funnel.Fill(Next(), ItemUniversalID.MATERIAL_Weapon + slot, materialArray[slot]);
        foreach (var found in equipmentListPatrol)
            funnel.FillPiece(Next(), found.ItemType, (int)ITEM_RARITY.Common, found.ItemStyle);
        for (; used < contentScrollPatrolReceive.Length; used++)
            contentScrollPatrolReceive[used].Entity.Active = false;

        ReceiveItemSlot Next()
        {
            var cell = contentScrollPatrolReceive[used++];
            cell.Entity.Active = true;
            return cell;
        }
    }

    private void ShowQuickClaims()
    {
        quickClaimAdsButton.Left = currentQuickClaimAds;
        quickClaimStaminaButton.Left = currentQuickClaimStamina;
        textCountCurrentClaimAds.Text = $"{currentQuickClaimAds} left";
        textCountCurrentClaimStamina.Text = $"{currentQuickClaimStamina} left";
        textCountGoldReward.Text = NumberShortener.FormatNumber(QuickClaimGold);
    }
}
