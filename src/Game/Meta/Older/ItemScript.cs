namespace Duskfable.Game.Older;

/// <summary>A shape in the first shop.</summary>
public class ItemScript : ShapeItem
{
    /// <summary>Set, money unlocks it instead of coins.</summary>
    public string specChar = "";
    public ChoiseBtn choice;

    protected override string OwnedEntry => itemName;

    public override bool iCollected => specChar.Length > 0 ? CloudSaving.GetInt(OwnedEntry) == 1 : base.iCollected;

    protected override void Enabled() => Deselect();

    /// <summary>Sent by name.</summary>
    public void Reset() => Deselect();

    public void Sellect()
    {
        choice.Show(this);
        Select();
    }
}
