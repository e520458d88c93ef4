namespace Duskfable.Game.Older;

/// <summary>An artifact of the older menu. Until it is collected only its shadow is seen.</summary>
public class ArtifactPanelItem : Choice
{
    private const float ChosenSize = 1.2f;

    public ArtifactPanel AtfPanelManager;
    /// <summary>"A1" to "A8".</summary>
    public string AtfName = "";
    /// <summary>The price in dollars.</summary>
    public float Price;
    /// <summary>In the list, and on its sheet.</summary>
    public Image AtfImage, AtfImageInfo;
    public Entity InfoPanel;
    /// <summary>What the hero wears of it; empty for what is no mask.</summary>
    public string MaskName = "";
    public bool aCollected;

    public bool CanEquip => MaskName.Length > 0;
    public int Number => Array.IndexOf(AtfPanelManager.AtfList, this) + 1;

    protected override void Enabled() => Refresh();

    public void Sellect()
    {
        Clicks.Play(VFX_Music_UI.ClickSelect);
        SellectNoS();
    }

    /// <summary>Selects the artifact without a sound.</summary>
    public void SellectNoS()
    {
        AtfPanelManager.DeselectAll();
        Select();
        Refresh();
        AtfPanelManager.Show(this);
    }

    public override void Select()
    {
        base.Select();
        InfoPanel.Active = true;
        Transform.Scale = new Vector3(ChosenSize, ChosenSize, 1);
    }

    public override void Deselect()
    {
        base.Deselect();
        InfoPanel.Active = false;
        Transform.Scale = Vector3.One;
    }

    private void Refresh()
    {
        aCollected = Stages.IsFound(Number);
        AtfImage.Colour = AtfImageInfo.Colour = aCollected ? Color.White : Color.Black;
    }
}
