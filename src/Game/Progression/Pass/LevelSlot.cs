using System.Globalization;

namespace Duskfable.Game;

/// <summary>A level on its road, with the reward of each track.</summary>
public abstract class LevelSlot : Component
{
    public TrackReward[] rewards = [];
    public Image frameLevelUnlock;
    public Sprite reached, ahead;
    public Label levelCountText;

    /// <summary>The level, from 0.</summary>
    public int currentIndex;

    protected override void Started()
    {
        for (var track = 0; track < rewards.Length; track++)
        {
            var pressed = track;
            rewards[track].Need<Button>().Clicked.Add(() => Press(pressed));
        }
    }

    /// <summary>The reward of a track was pressed.</summary>
    protected abstract void Press(int track);

    public void Fill(RewardTrack[] tracks)
    {
        levelCountText.Text = (currentIndex + 1).ToString(CultureInfo.InvariantCulture);
        for (var i = 0; i < rewards.Length; i++)
            rewards[i].Fill(tracks[i].rewards[currentIndex]);
    }

    public void Show(RewardTrack[] tracks, int levels)
    {
        frameLevelUnlock.Sprite = currentIndex < levels ? reached : ahead;
        levelCountText.Colour = currentIndex < levels ? Palette.Ink : Palette.Cream;
        for (var i = 0; i < rewards.Length; i++)
            rewards[i].Show(tracks[i], currentIndex, levels);
    }
}
