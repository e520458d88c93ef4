namespace Duskfable.Game.Older;

/// <summary>The stages of one chapter on a long map, which slides to where the player has come; there the keyboard begins.</summary>
public class MapManager : Component
{
    public SlidingContent content;
    /// <summary>The first and the last stage.</summary>
    public int lvMin, lvMax;
    /// <summary>The place of the map for each stage.</summary>
    public float[] target = [];
    public LevelBtn[] stages = [];
    public EnterBtn enter;
    /// <summary>Pictures for no star up to three.</summary>
    public Sprite[] starSprites = [];
    /// <summary>Locked stages can be entered.</summary>
    public bool testMode;

    protected override void Enabled()
    {
        LockLevelSelected();
        var open = Enumerable.Range(lvMin, lvMax - lvMin + 1).Count(stage => Stages.StateOf(stage) >= 0);
        content.SlideTo(target[Math.Max(open - 1, 0)]);
        if (open > 0)
            GetUp<MenuKeys>()?.firstButton = stages[open - 1].Need<Button>();
    }

    public void LevelSelected(string name)
    {
        Deselect();
        enter.Entity.Active = true;
        enter.ConfirmLv(name);
    }

    public void LockLevelSelected()
    {
        Deselect();
        enter.Entity.Active = false;
    }

    private void Deselect()
    {
        foreach (var stage in stages)
            stage.Deselect();
    }
}
