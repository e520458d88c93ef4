namespace Duskfable.Game;

/// <summary>A level of the player.</summary>
public class LevelRewardSlot : LevelSlot
{
    protected override void Press(int track) => LevelRewardManager.Instance.Claim(track, currentIndex);
}
