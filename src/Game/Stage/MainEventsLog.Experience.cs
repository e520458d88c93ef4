using static Duskfable.Game.Optional;

namespace Duskfable.Game;

/// <summary>Experience, level-ups, and how strong they make the enemies.</summary>
public partial class MainEventsLog
{
    private const float LevelUpButtonSeconds = 1.5f;

    public float abilityEXP;
    /// <summary>Picks of cards that wait for the player, and thresholds of experience that he has passed.</summary>
    public int currentTotalSkill, currentTotalSkillCheck;
    /// <summary>Checkpoints and levels together: how far a run has come, as it is reported.</summary>
    public int currentCheckPoint;
    /// <summary>Picks that the beginning still owes the player.</summary>
    public int firstTimeAbility;
    /// <summary>How far the enemies have grown, from 1 on, and by how much they do with a level.</summary>
    public float currentTimeCheck = 1, evaluateIncrease;
    public float mapEvasion;
    public Curve hpCurveBase, damageCurveBase, evasionCurveBase;

    public void InitBaseStats()
    {
        if (Thresholds is not { Length: > 0 } thresholds)
            return;
        currentTimeCheck = 1;
        evaluateIncrease = 1f / thresholds.Length;
    }

    public void IncreaseEXP(int multiply)
    {
        if (isHardMode || Thresholds is not { Length: > 0 } thresholds || currentTotalSkillCheck >= thresholds.Length)
            return;
        if (!isHuongDanExp && Guide is { } guide)
        {
            isHuongDanExp = true;
            guide.HuongDanThanhEXP();
        }
        abilityEXP += MapStats.Instance.expPerMonster * Math.Max(1, multiply);
        if (abilityEXP >= thresholds[currentTotalSkillCheck])
            LevelUp(thresholds);
        if (currentTotalSkillCheck < thresholds.Length)
            sliderExp.Fill = abilityEXP / thresholds[currentTotalSkillCheck];
    }

    private static float[]? Thresholds => MapStats.Instance?.abilityEXP;

    /// <summary>The first stage's guide, while the player has not seen it through.</summary>
    private HuongDanManDau? Guide =>
        huongDanManDauManager.Alive() is { } guide && !Preferences.Has(guide.huongDanManDauIDSave) ? guide : null;

    /// <summary>
    /// One kill may pass several thresholds; the enemies grow by one step only. With the last one, picks that the player could have taken are
    /// lost.
    /// </summary>
    private void LevelUp(float[] thresholds)
    {
        effController.LevelUp(Hero.Transform.Position.X, Hero.Transform.Position.Y);
        LenLevelQuai();
        Hero.HudLvUp();
        var offered = SkillSelectButton.Alive() is { Active: true } ? currentTotalSkill : 0;
        while (currentTotalSkillCheck < thresholds.Length && abilityEXP >= thresholds[currentTotalSkillCheck])
        {
            abilityEXP -= thresholds[currentTotalSkillCheck++];
            if (currentTotalSkillCheck == thresholds.Length)
            {
                sliderExp.Fill = 1;
                currentTotalSkill -= offered;
                ShowWaitingPicks();
                if (currentTotalSkill == 0)
                    ShowScrollButton();
            }
            else
            {
                currentTotalSkill++;
                currentCheckPoint++;
                ShowWaitingPicks();
            }
            CallLater(nameof(showBtnLvup), LevelUpButtonSeconds);
        }
        if (isHuongDanLvUp || Guide is not { } guide)
            return;
        isHuongDanLvUp = true;
        guide.HuongDanLevelUp();
    }

    public void showBtnLvup() => Show(SkillSelectButton);

    /// <summary>The level-up button: a pick of cards for each level, and a scroll for the last one.</summary>
    public void SkilSelectButton()
    {
        var passedAll = Thresholds is { } thresholds && currentTotalSkillCheck >= thresholds.Length;
        if (currentTotalSkill > 0)
        {
            AbilityManagerUI.Instance.EnableSlotAbility();
            currentTotalSkill--;
            ShowWaitingPicks();
            if (currentTotalSkill > 0)
                return;
            if (passedAll)
                ShowScrollButton();
            else
                TakeLevelUpButton();
        }
        else if (passedAll)
        {
            TakeLevelUpButton();
            Hero.AnScroll(Hero.Transform.Position);
        }
    }

    /// <summary>All is picked: a level-up of a moment ago must not bring the button back.</summary>
    private void TakeLevelUpButton()
    {
        CancelCalls(nameof(showBtnLvup));
        Hide(SkillSelectButton);
    }

    private void ShowWaitingPicks() => Write(skillCount, currentTotalSkill >= 2 ? currentTotalSkill.ToString() : "");

    public void ShowScrollButton()
    {
        Write(skillCount, "");
        if (skillSelectImage != null)
            skillSelectImage.Sprite = skillSelectSprite;
        Hide(skillCount.Alive()?.Entity);
    }

    public void LenLevelQuai() => currentTimeCheck += evaluateIncrease;

    // ---- how strong an enemy is: its own value, by this stage's course, by the stage's number ----

    public int GetHpCalculate(float enemyHpBase) => Scaled(enemyHpBase, hpCurveBase, Curves.leveHpCurve);
    public int GetDamageCalculate(float enemyDamageBase) => Scaled(enemyDamageBase, damageCurveBase, Curves.levelDamageCurve);
    public int GetEvasionCalculate(float evasionBase) => Scaled(evasionBase, evasionCurveBase, Curves.evasionCurve);

    private static CurveManager Curves => CurveManager.Instance;

    private int Scaled(float value, Curve byCourse, Curve byStage) =>
        (int)MathF.Floor(byCourse.At(currentTimeCheck) * value * byStage.At(Stage));
}
