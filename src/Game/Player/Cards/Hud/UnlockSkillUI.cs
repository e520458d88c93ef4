namespace Duskfable.Game;

/// <summary>After a win, shows the skills it has unlocked one by one, five in a row below the panel's title.</summary>
public class UnlockSkillUI : Component
{
    private const int Columns = 5;
    private const float SecondsBetween = 0.5f;

    public UnlockSkillObjects unlockSkillObjects;
    /// <summary>One cell; it carries a <see cref="ReceiveItemSlot"/>.</summary>
    public Entity unlockSkillPrefab;
    public RectTransform unlockTextTitle;
    /// <summary>The panel; hidden until the stage is won.</summary>
    public Entity unlockCanvas;

    protected override void Started() => MainEventsLog.Instance.eventEndGames.Add(StartShowSkill);

    protected override void Destroyed() => MainEventsLog.Instance?.eventEndGames.Remove(StartShowSkill);

    public void StartShowSkill() => Run(ShowSkill());

    private IEnumerator<Wait> ShowSkill()
    {
        unlockCanvas.Active = true;
        var skills = unlockSkillObjects.abilityList;
        var cell = ((RectTransform)unlockSkillPrefab.Transform).Size;
        var step = new Vector2(cell.X + cell.X / 5, cell.Y + cell.Y / 3.5f);
        var left = step.X / 10 + (((RectTransform)Transform).Size.X - step.X * Math.Min(skills.Count, Columns)) * 0.5f;
        var top = unlockTextTitle.AnchoredPosition.Y - 100 - 50;

        for (var i = 0; i < skills.Count; i++)
        {
            Place(skills[i], new Vector2(left + step.X * (i % Columns), top - step.Y * (i / Columns)));
            yield return Wait.Seconds(SecondsBetween);
        }
    }

    private void Place(SkillUnlock skill, Vector2 place)
    {
        var cell = Pool.Spawn(unlockSkillPrefab, Vector3.Zero);
        var slot = cell.Need<ReceiveItemSlot>();
        slot.itemIcon.Sprite = skill.spriteSkill;
        slot.amountText.Entity.Active = false;
        var rect = (RectTransform)cell.Transform;
        rect.Attach(unlockCanvas.Transform, keepWorld: false);
        rect.Scale = Vector3.One;
        rect.LocalPosition = Vector3.Zero;
        rect.AnchoredPosition = place;
    }
}
