namespace Duskfable.Game;

/// <summary>Templates of what the hero's abilities bring into a stage.</summary>
[Shell]
public partial class PrefabManager : Component
{
    public static PrefabManager instance;
    public Entity fireSword, boltSword, darkSword, freezeSword, poisonSword;
}
