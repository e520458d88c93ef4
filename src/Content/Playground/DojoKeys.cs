namespace Duskfable.Content;

/// <summary>C deals a hand of cards, as often as one likes.</summary>
internal sealed class DojoKeys : Component
{
    protected override void Frame()
    {
        if (Input.Pressed(Keys.C) && MainEventsLog.Instance.HasControl)
            AbilityManagerUI.Instance.EnableSlotAbility();
    }
}
