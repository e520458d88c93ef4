namespace Duskfable.Game;

/// <summary>Drops orbs of sword elements, each element once.</summary>
public class SpinManager : Component
{
    public static SpinManager Instance { get => field.Alive()!; private set; }

    public List<Elemental> elementalList = [];
    public int totalRandom = 5;
    /// <summary>The orbs ("cục") of fire, lightning, ice, poison and darkness.</summary>
    public Entity cucLua, cucBolt, cucFreeze, cucDoc, cucDark;

    protected override void Created() => Instance = this;

    public void RandomElemental(Vector2 position)
    {
        if (totalRandom <= 0 || elementalList.Count == 0)
            return;
        var element = Picker.Any(elementalList);
        Pool.Spawn(OrbOf(element), position.Deep());
        elementalList.Remove(element);
        totalRandom--;
    }

    /// <summary>Gives this element's sword, and no more.</summary>
    public void SetActiveSpin(Elemental spin) => AbilityManager.Instance.GiveSword(spin);

    private Entity OrbOf(Elemental element) => element switch
    {
        Elemental.Fire => cucLua,
        Elemental.Bolt => cucBolt,
        Elemental.Freeze => cucFreeze,
        Elemental.Poison => cucDoc,
        _ => cucDark,
    };
}
