namespace Duskfable.Game.Older;

/// <summary>Raises the skill on show by one level.</summary>
public class UpgradeBtn : ActionButton
{
    public SkillTree target;
    public bool canUpgrade;

    public void Show(SkillTree tree, bool isPayable)
    {
        target = tree;
        canUpgrade = isPayable;
        Show("Learn", isPayable);
    }

    public void UpgradeThisTarget()
    {
        if (canUpgrade)
        {
            target.hub.Play_Au_Buy();
            target.Upgrade();
        }
        else
        {
            target.hub.Play_Au_Click_Failse();
            target.UpgradeHut();
        }
    }
}
