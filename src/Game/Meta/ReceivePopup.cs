namespace Duskfable.Game;

/// <summary>The board with what was received: rows of five cells that drop on their cords, one after the other. Many rows scroll.</summary>
public class ReceivePopup : Component
{
    private const int PerRow = 5;
    /// <summary>So many drop one after the other; those that follow can't be seen yet.</summary>
    private const int Dropping = 3 * PerRow;
    private const float DropStep = 0.07f;
    private const float DropSeconds = 0.35f;
    private const float DropWay = 260;
    private const float Pitch = 240;
    /// <summary>The cords of one row don't hang over the names of the row above it.</summary>
    private const float RowHeight = 290;
    /// <summary>A cell hangs so far below the middle of its row.</summary>
    private const float CordRoom = 40;

    public PaperPanel panel;
    /// <summary>Moves the cells.</summary>
    public ScrollView scroll;
    /// <summary>What every cell is copied from.</summary>
    public RewardCell template;

    private readonly List<RewardCell> _cells = [];
    private int _used;
    private float _openFor;

    protected override void Started()
    {
        var funnel = ReceiveItemManager.Instance;
        funnel.popup = this;
        panel.Closed.Add(funnel.PopupClosed);
    }

    public void Take() => ReceiveItemManager.Instance.CloseItemReceivePopUp();

    public void Clear()
    {
        _used = 0;
        foreach (var cell in _cells)
            cell.Entity.Active = false;
    }

    /// <summary>The next free cell.</summary>
    public ReceiveItemSlot Next(string name)
    {
        if (_used == _cells.Count)
            _cells.Add(Scene.Copy(template.Entity, scroll.Content!.Entity).Need<RewardCell>());
        var cell = _cells[_used++];
        cell.title.Text = name;
        cell.Entity.Active = true;
        return cell.slot;
    }

    public void Open()
    {
        _openFor = 0;
        // Few rows hang in the middle of their window.
        scroll.Content!.Size = scroll.Content.Size with { Y = Math.Max(scroll.Viewport!.Size.Y, Rows * RowHeight) };
        scroll.ToTop();
        Place();
        panel.Open();
    }

    /// <summary>What belongs into the purse flies there.</summary>
    public void Collect()
    {
        if (MenuUIManager.Instance is not { } menu || Flights.Instance is not { } flights)
            return;
        for (var i = 0; i < _used; i++)
        {
            var slot = _cells[i].slot;
            var purse = slot.isItemPreview ? null : slot.itemUniversalID switch
            {
                ItemUniversalID.GOLD => menu.gold_Text,
                ItemUniversalID.GEM => menu.diamond_Text,
                ItemUniversalID.ENERGY => menu.energy_Text,
                _ => null,
            };
            for (var piece = 0; purse is not null && piece < 5; piece++)
                flights.Send(slot.currencyMaterialIcon.Sprite, slot.currencyMaterialIcon.Rect, (RectTransform)purse.icon, 60, piece * 0.06f);
        }
    }

    protected override void Frame()
    {
        if (!panel.IsOpen || _openFor > DropStep * Dropping + DropSeconds)
            return;
        _openFor += Time.RealDelta;
        Place();
    }

    private int Rows => (_used + PerRow - 1) / PerRow;

    private void Place()
    {
        for (var i = 0; i < _used; i++)
        {
            // A single row stands in the middle, the last one of several begins below the others.
            var x = (i % PerRow - (Math.Min(PerRow, _used) - 1) / 2f) * Pitch;
            // The cord hangs lower in its middle.
            var y = ((Rows - 1) / 2f - i / PerRow) * RowHeight - CordRoom + MathF.Abs(x) * 0.03f;
            var passed = MathHelper.Clamp((_openFor - Math.Min(i, Dropping) * DropStep) / DropSeconds, 0, 1);
            var rect = (RectTransform)_cells[i].Transform;
            rect.AnchoredPosition = new Vector2(x, y + DropWay * (1 - Ease.OutBack.At(passed)));
            _cells[i].group.Alpha = MathF.Min(1, passed * 3);
        }
    }
}
