namespace Duskfable.Game.Older;

/// <summary>One level of a skill: grey until it is reached.</summary>
public class SkillButton : Choice
{
    public int Level;
    public SkillTree tree;
    public Entity reached, missing;

    public void Click()
    {
        tree.hub.Play_Au_Select();
        SelectNoS();
    }

    /// <summary>Selects the skill without a sound.</summary>
    public void SelectNoS()
    {
        tree.DeselectAll();
        Select();
        tree.Show(Level);
    }

    public void Refresh()
    {
        reached.Active = tree.levelSkill >= Level;
        missing.Active = !reached.Active;
    }
}
