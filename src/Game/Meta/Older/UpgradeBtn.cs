namespace Duskfable.Game.Older;

/// <summary>Raises the skill on show by one level.</summary>
public class UpgradeBtn : ActionButton
{
    public SkillTree target;
    public bool canUpgrade;

    /// <summary>As soon as a level is learnt the next one stands there, at another price.</summary>
    private TimeToLook _looks;

    /// <summary>Offers the next level to somebody who can pay it ("đủ").</summary>
    public void DuUp(SkillTree tree) => Show(tree, isPayable: true);
    /// <summary>Shows it to somebody who can't ("không đủ").</summary>
    public void KhongDuUp(SkillTree tree) => Show(tree, isPayable: false);

    private void Show(SkillTree tree, bool isPayable)
    {
        target = tree;
        canUpgrade = isPayable;
        Show("Learn", isPayable);
    }

    public void UpgradeThisTarget()
    {
        if (_looks.Runs)
            return;
        if (canUpgrade)
        {
            _looks.Begin(TimeToLook.QuickPress);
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
