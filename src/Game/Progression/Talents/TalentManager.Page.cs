using System.Globalization;

namespace Duskfable.Game;

/// <summary>What the player sees of the talents: the wishes, the frame that hops over them, the sheet and the bubble.</summary>
public partial class TalentManager
{
    private const int Blinks = 5;
    private const float BlinkSeconds = 0.1f;
    private const float MostGlow = 0.45f;

    // The wishes, by talent: the place, what shows when it is learned, and what hides it until then.
    public RectTransform[] talentTransform = [];
    public Image[] talentIcon = [], talentBack = [];
    public Label[] talentTextLevel = [];
    public Entity[] talentLocked = [];
    public Sprite[] randomMauTalentBack = [];
    /// <summary>The frame that hops.</summary>
    public Entity vienChon;

    // The next wish, and what stands there when all have come true.
    public Entity TalentUpgradeButton, talentsDone;
    public Label goldCostTalentText, wishesText;

    // The last one's result, and what stands there without one.
    public Entity talentAfterUpgradePanel, talentInvitation;
    public Image talentIconAfterUpgrade;
    public Label statsBeforeUpdate, statsAfterUpgrade, talentNameAfterUpgrade, talentDescriptionAfterUpgrade;

    // What a tapped wish tells.
    public Bubble talentSelectPanel;
    public Label selectTalentTitleText, selectTalentDescriptionText, selectTalentStatText;

    /// <summary>A light that comes and goes behind the tree.</summary>
    public Image alphabackground;
    public float alphaSpeed = 0.12f;
    public bool alphaAnim = true;

    public Cheer cheer;

    /// <summary>True while the frame hops: then a press does nothing.</summary>
    public bool isUpgrade;

    private float _glow;

    protected override void Frame()
    {
        _glow += (alphaAnim ? alphaSpeed : -alphaSpeed) * Time.Delta;
        alphaAnim = alphaAnim ? _glow <= MostGlow : _glow <= 0;
        alphabackground.Colour = new Color(alphabackground.Colour, _glow);
        MenuNotifyManager.Show(NotifyPlace.Talent, talentRandom.Count > 0 && CharacterStats.Instance.playerGold >= GetGoldCostTalent());
    }

    public void UpgradeTalentButton()
    {
        if (CharacterStats.Instance.playerGold < GetGoldCostTalent())
            NotifyMaterialManager.Instance?.SpawnNotification(NotifyMissingType.Gold);
        else if (!isUpgrade)
            Pay(GetGoldCostTalent());
    }

    /// <summary>The tutorial's wish takes what the purse holds.</summary>
    public void UpgradeFreeTalentTutorial()
    {
        if (!isUpgrade)
            Pay(Math.Min(GetGoldCostTalent(), CharacterStats.Instance.playerGold));
    }

    public void SelectTalent(int index)
    {
        if (talentList[index].currentLevel == 0)
            return;
        var info = talents[index];
        selectTalentTitleText.Text = info.name;
        selectTalentDescriptionText.Text = info.description;
        var unit = info.talent == Talent.TangPatrolReward ? " gold/m" : info.unit;
        selectTalentStatText.Text = "+" + info.values[talentList[index].currentLevel].ToString("0.##", CultureInfo.InvariantCulture) + unit;
        talentSelectPanel.ShowOver(talentIcon[index].Rect);
    }

    public void CloseSelectTalent() => talentSelectPanel.Hide();

    /// <summary>Takes the last result off the sheet.</summary>
    public void CloseTalentPanelUpdate() => ShowResult(false);

    public void CloseTalentButton() => MenuUIManager.Instance.MainMenuButton(MenuUIManager.Home);

    /// <summary>A wish as it is now.</summary>
    public void UpgradeSkill(int index)
    {
        var data = talentList[index];
        talentIcon[index].Entity.Active = talentTextLevel[index].Entity.Active = data.currentLevel > 0;
        talentLocked[index].Active = data.currentLevel == 0;
        talentTextLevel[index].Text = IsFull(data) ? "Max" : $"Lv.{data.currentLevel}";
    }

    private void ShowPage()
    {
        for (var i = 0; i < talentList.Count; i++)
        {
            if (randomMauTalentBack.Length > 0)
                talentBack[i].Sprite = Picker.Any(randomMauTalentBack);
            UpgradeSkill(i);
        }
        ShowNextWish();
    }

    private void ShowNextWish()
    {
        wishesText.Text = $"{totalUpgradeCount} of {steps.Sum()} wishes";
        goldCostTalentText.Text = GetGoldCostTalent().ToString(CultureInfo.InvariantCulture);
        TalentUpgradeButton.Active = talentRandom.Count > 0;
        talentsDone.Active = !TalentUpgradeButton.Active;
    }

    private void ShowResult(bool shown)
    {
        talentAfterUpgradePanel.Active = shown;
        talentInvitation.Active = !shown;
    }

    // ---- the wish ----

    private void Pay(int price)
    {
        CharacterStats.Instance.ConsumeGold(price);
        Run(Wish());
    }

    private IEnumerator<Wait> Wish()
    {
        isUpgrade = true;
        var index = (int)Choose();
        var data = talentList[index];
        data.currentLevel++;
        SaveTalent();
        GiveToHero(data);

        ShowResult(false);
        WriteResult(talents[index], data.currentLevel);
        vienChon.Active = true;
        for (var i = 0; i < talentTransform.Length - 1; i++)
        {
            Surround(talentTransform[Rng.Int(0, talentTransform.Length)]);
            Play(VFX_Music_UI.TalentRandom);
            yield return Wait.Seconds(0.04f + 0.01f * i);
        }
        Surround(talentTransform[index]);
        yield return Wait.Seconds(0.2f);
        for (var blink = 0; blink < Blinks; blink++)
        {
            vienChon.Active = false;
            yield return Wait.Seconds(BlinkSeconds);
            vienChon.Active = true;
            Play(VFX_Music_UI.TalentRandom);
            yield return Wait.Seconds(BlinkSeconds);
        }
        UpgradeSkill(index);
        cheer.For(talentTransform[index]);
        yield return Wait.Seconds(0.15f);

        statsAfterUpgrade.Entity.Active = false;
        ShowResult(true);
        Play(VFX_Music_UI.TalentFinish);
        cheer.For((RectTransform)talentIconAfterUpgrade.Transform.Parent!);
        vienChon.Active = false;
        yield return Wait.Seconds(0.1f);

        statsAfterUpgrade.Entity.Active = true;
        talentRandom = OpenToChance();
        totalUpgradeCount++;
        ShowNextWish();
        isUpgrade = false;
        InventoryUI.Instance?.RefreshStatsUI();
    }

    private void WriteResult(TalentInfo info, int level)
    {
        talentIconAfterUpgrade.Sprite = info.icon;
        talentNameAfterUpgrade.Text = info.name;
        talentDescriptionAfterUpgrade.Text = info.description;
        statsBeforeUpdate.Text = info.Told(level - 1);
        statsAfterUpgrade.Text = info.Told(level);
    }

    /// <summary>Puts the frame round a wish, below what is written on it.</summary>
    private void Surround(RectTransform wish)
    {
        vienChon.Transform.Attach(wish, keepWorld: false);
        vienChon.Place = 0;
    }

    private static void Play(VFX_Music_UI sound) => AudioManager.Instance?.PlayVFXMusicUI(sound);
}
