namespace Duskfable.Game;

/// <summary>What a run shows of its cards: the icons received so far, the sign that names a new one, and the screens around them.</summary>
public partial class GameplayUI : Component
{
    private const int IconsInRow = 5;

    public static GameplayUI Instance { get => field.Alive()!; private set; }

    /// <summary>Covers everything, so that nothing can be pressed.</summary>
    public Entity transparentScreen;
    /// <summary>How long <see cref="FadeInFadeOut"/> stays dark.</summary>
    public float blackScreenTime = 0.5f;
    public Entity pauseGameUI, deadUI;

    // ---- the icons of the cards received ----

    /// <summary>One icon; the topmost picture on it is the card's.</summary>
    public Entity skill_Slot;
    public float slotWidth, slotHeight;
    /// <summary>Icons in the last row, and full rows above it.</summary>
    public int totalSlotX, totalSlotY;
    public Transform[] skill_slot_Array = new Transform[IconsInRow];
    /// <summary>Rows grow from their middle, not from the left.</summary>
    public bool isMiddle;
    public float startY;

    // ---- the sign that names a card ----

    public Entity UiPowerUpCanvas;
    public Elemental elementalPowerup;
    public Label abilityPowerupNameTMP, abilityPowerupNameTMPFirst;
    public Image abilityPowerupIcon, abilityPowerupIconFirst;
    public Animator AbilityUp;

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        var size = ((RectTransform)skill_Slot.Transform).Size;
        (slotWidth, slotHeight) = (1.2f * size.X, 1.2f * size.Y);
    }

    public void CreateSkillSlot(Sprite icon)
    {
        var slot = Scene.Copy(skill_Slot, MainEventsLog.Instance.abiCollectCanvas);
        slot.Active = true;
        slot.GetAllDown<Image>()[^1].Sprite = icon;
        if (isMiddle)
        {
            slot.Transform.LocalPosition = new Vector3(0, startY - 1.1f * slotHeight * totalSlotY, 0);
            skill_slot_Array[totalSlotX++] = slot.Transform;
            SpreadRow();
        }
        else
            slot.Transform.LocalPosition += new Vector3(slotWidth * totalSlotX++, startY - slotHeight * totalSlotY, 0);

        if (totalSlotX < IconsInRow)
            return;
        totalSlotX = 0;
        totalSlotY++;
    }

    /// <summary>Even rows go outwards on both sides of the middle, odd ones from left to right.</summary>
    private void SpreadRow()
    {
        var half = totalSlotX / 2;
        var step = 1.1f * slotWidth;
        for (var i = 0; i < totalSlotX; i++)
        {
            var steps = totalSlotX % 2 == 1 ? i - half : i < half ? -0.5f - i : 0.5f + i - half;
            skill_slot_Array[i].LocalPosition = skill_slot_Array[i].LocalPosition with { X = step * steps };
        }
    }

    public void ShowAbilityPicked(string name, Sprite icon)
    {
        abilityPowerupNameTMP.Text = name;
        abilityPowerupIcon.Sprite = icon;
        ShowPowerUp();
    }

    /// <summary>Shows the card that was picked, for the offer of a free one.</summary>
    public void ShowAbilityPickedFirstTime(string name, Sprite icon)
    {
        abilityPowerupNameTMPFirst.Text = name;
        abilityPowerupIconFirst.Sprite = icon;
    }

    /// <summary>The hero has taken an orb: it gives a sword that he lacks, and health once he has them all.</summary>
    public void ShowUIClaimSword()
    {
        var deal = AbilityManagerUI.Instance;
        if (SwordManager.Instance is { elementalList.Count: > 0 } swords)
        {
            elementalPowerup = swords.RandomElemental();
            if (deal.swordSkill[(int)elementalPowerup] is { } card)
                ShowAbilityPicked(card.Name, card.abilityIcon);
            swords.SetActiveSpin(elementalPowerup);
            return;
        }
        if (deal.maxHp is { } health)
            ShowAbilityPicked(health.Name, health.abilityIcon);
        deal.MaxHp();
    }

    private void ShowPowerUp()
    {
        // The sign unfolds from the beginning, even when the last one still hangs there.
        UiPowerUpCanvas.Active = false;
        UiPowerUpCanvas.Active = true;
        AbilityUp.Play("AbilityUp");
    }
}
