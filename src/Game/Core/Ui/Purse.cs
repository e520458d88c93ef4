namespace Duskfable.Game;

/// <summary>Shows what the player owns, and lets the numbers roll when it changes.</summary>
public class Purse : Component
{
    public RollingNumber gold, gems;
    public RollingNumber? energy;

    protected override void Frame()
    {
        if (CharacterStats.Instance is not { } profile)
            return;
        gold.Value = profile.playerGold;
        gems.Value = profile.playerDiamond;
        if (energy is not null)
            energy.Value = profile.playerEnergy;
    }
}
