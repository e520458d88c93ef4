namespace Duskfable.Game.Older;

/// <summary>An ability of ten levels, for the gold of the hub.</summary>
public class SkillTree : Component
{
    /// <summary>Its entry in the preferences, which the stages read.</summary>
    public string skillName = "";
    public MainCanvas hub;
    public UpgradeBtn upgrade;
    public SkillButton[] buttons = [];
    public Entity[] segments = [], infoPanels = [], points = [];
    public Label[] costTexts = [];
    /// <summary>Gold for each level.</summary>
    public int[] skillCost = [];
    public Entity upgradedText;

    public int levelSkill => Math.Max(Preferences.GetInt(skillName), 0);

    protected override void Enabled() => Redraw();

    public void DeselectAll()
    {
        foreach (var button in buttons)
            button.Deselect();
    }

    public void Show(int lv)
    {
        ClearInfo();
        infoPanels[lv - 1].Active = true;
        points[lv - 1].Active = levelSkill < lv;
        upgradedText.Active = levelSkill >= lv;
        if (lv != levelSkill + 1)
            return;
        if (Wallet.Hub.Holds(skillCost[lv - 1], 0))
            upgrade.DuUp(this);
        else
            upgrade.KhongDuUp(this);
    }

    public void Upgrade()
    {
        Log.Info("Da len cap");
        var level = levelSkill;
        Preferences.SetInt(skillName, level + 1);
        hub.Add(-skillCost[level], 0);
        Redraw();
    }

    public void UpgradeHut() => Log.Info("Khong du vang");

    private void Redraw()
    {
        for (var i = 0; i < buttons.Length; i++)
        {
            costTexts[i].Text = $"{skillCost[i]}";
            segments[i].Active = i < levelSkill;
        }
        DeselectAll();
        ClearInfo();
        upgradedText.Active = false;
        if (levelSkill < buttons.Length)
            buttons[levelSkill].SelectNoS();
    }

    private void ClearInfo()
    {
        ShowAndHide.Switch(infoPanels, false);
        ShowAndHide.Switch(points, false);
        foreach (var button in buttons)
            button.Refresh();
        upgrade.Hide();
    }
}
