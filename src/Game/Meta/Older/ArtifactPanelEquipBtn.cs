namespace Duskfable.Game.Older;

/// <summary>Puts a mask on the hero, and takes it off again.</summary>
public class ArtifactPanelEquipBtn : Component
{
    public string MaskName = "";
    public Label word;
    public bool equiping;

    /// <summary>An empty name hides the button.</summary>
    public void Show(string mask)
    {
        MaskName = mask;
        Entity.Active = mask.Length > 0;
        equiping = Worn.Is(Worn.Mask, mask);
        word.Text = equiping ? "Take off" : "Put on";
    }

    public void Press()
    {
        Worn.PutOn(Worn.Mask, equiping ? Worn.NoMask : MaskName);
        Show(MaskName);
    }
}
