namespace Duskfable.Game.Older;

/// <summary>A shape for the transformed hero: for sale, owned or in use.</summary>
public abstract class ShapeItem : Choice
{
    public string itemName = "";
    public int price;
    public Entity priceMark, ownedMark, inUseMark;

    /// <summary>The entry that is 1 for an owner.</summary>
    protected abstract string OwnedEntry { get; }

    public virtual bool iCollected => Preferences.GetInt(OwnedEntry) == 1;
    public bool IsInUse => Worn.Is(Worn.Shape, itemName);

    /// <summary>Its price comes next: the disk takes both together.</summary>
    public void Own() => Preferences.SetInt(OwnedEntry, 1);

    public override void Select()
    {
        ShowMarks();
        base.Select();
    }

    public override void Deselect()
    {
        ShowMarks();
        base.Deselect();
    }

    private void ShowMarks()
    {
        inUseMark.Active = IsInUse;
        ownedMark.Active = !IsInUse && iCollected;
        priceMark.Active = !IsInUse && !iCollected;
    }
}
