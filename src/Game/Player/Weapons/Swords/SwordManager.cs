namespace Duskfable.Game;

/// <summary>The sword elements that orbs may still give.</summary>
public class SwordManager : Component
{
    public static SwordManager Instance { get => field.Alive()!; private set; }

    public List<Elemental> elementalList = [];
    /// <summary>Draws that are left.</summary>
    public int totalRandom = 5;

    protected override void Created() => Instance = this;

    public Elemental RandomElemental() =>
        totalRandom <= 0 || elementalList.Count == 0 ? Elemental.Fire : Picker.Any(elementalList);

    /// <summary>The hero takes the element: its sword is his for this stage.</summary>
    public void SetActiveSpin(Elemental spin)
    {
        elementalList.Remove(spin);
        AbilityManagerUI.Instance.RemoveSkillSword(spin);
        totalRandom--;
        AbilityManager.Instance.GiveSword(spin);
        AbilityManagerUI.Instance.CheckAbilityUpgradeAdded();
    }
}
