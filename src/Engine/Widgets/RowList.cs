namespace Duskfable.Engine.Widgets;

/// <summary>
/// A long list of equal rows, of which only those in sight exist. They are taken down where they leave the window, and filled anew where
/// the next ones come in. Put it on the content of a <see cref="ScrollView"/>; its children are the rows.
/// </summary>
public class RowList : Component
{
    public float RowHeight { get; set; } = 100;
    /// <summary>Writes the row of this number into a child.</summary>
    [NotCopied]
    public Action<int, Entity>? Fill { get; set; }

    private int[] _shown = [];

    /// <summary>How many rows there are in all.</summary>
    public int Count
    {
        get;
        set
        {
            field = value;
            Rect.Size = new Vector2(Rect.Size.X, value * RowHeight);
            Refill();
        }
    }

    private RectTransform Rect => (RectTransform)Transform;

    /// <summary>What the rows show has changed.</summary>
    public void Refill()
    {
        _shown = new int[Entity.ChildCount];
        Array.Fill(_shown, -1);
        Show();
    }

    protected internal override void LateFrame() => Show();

    /// <summary>Each row has one child that it always uses, so that those that stay in sight stay untouched.</summary>
    private void Show()
    {
        if (Fill is null || _shown.Length == 0)
            return;
        // One row above the window is kept, for the keyboard to go to.
        var first = Math.Max(0, (int)(Rect.AnchoredPosition.Y / RowHeight) - 1);
        for (var row = first; row < first + _shown.Length; row++)
        {
            var place = row % _shown.Length;
            if (_shown[place] == row)
                continue;
            _shown[place] = row;
            var child = Entity.Child(place);
            child.Active = row < Count;
            if (!child.Active)
                continue;
            ((RectTransform)child.Transform).AnchoredPosition = new Vector2(0, -row * RowHeight);
            Fill(row, child);
        }
    }
}
