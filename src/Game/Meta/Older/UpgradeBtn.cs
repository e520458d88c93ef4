namespace Duskfable.Game.Older;

/// <summary>Raises the skill on show by one level.</summary>
public class UpgradeBtn : ActionButton
{
    public SkillTree target;
    public bool canUpgrade;

    /// <summary>Enough gold ("đủ"), and not enough.</summary>
    public void DuUp(SkillTree t) => Show(t, true);
    public void KhongDuUp(SkillTree t) => Show(t, false);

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
