namespace Duskfable.Game;

/// <summary>The board with what was received: cells that drop on their cords, one after the other.</summary>
public class ReceivePopup : Component
{
    /// <summary>The most cells that can be told apart; a number says how many others there are.</summary>
    public const int MostCells = 30;

    /// <summary>So many cells fit into one row, and into two.</summary>
    private const int OneRow = 5;
    private const int TwoRows = 14;
    private const float DropStep = 0.07f;
    private const float DropSeconds = 0.35f;
    private const float DropWay = 260;
    /// <summary>Two rows stand so far apart that the cords of one don't hang over the names of the other; three share the height.</summary>
    private const float WidestGap = 270;
    private const float Height = 620;
    private const float Width = 1700;
    private const float WidestPitch = 240;

    public PaperPanel panel;
    public Entity cells;
    /// <summary>What every cell is copied from.</summary>
    public RewardCell template;
    public Label more;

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

    /// <summary>The next free cell; beyond the last one, what is written is not seen.</summary>
    public ReceiveItemSlot Next(string name)
    {
        var place = Math.Min(_used++, MostCells);
        if (place == _cells.Count)
            _cells.Add(Scene.Copy(template.Entity, cells).Need<RewardCell>());
        var cell = _cells[place];
        cell.title.Text = name;
        cell.Entity.Active = place < MostCells;
        return cell.slot;
    }

    public void Open()
    {
        _openFor = 0;
        Place();
        more.Text = _used > MostCells ? $"and {_used - MostCells} more" : "";
        panel.Open();
    }

    /// <summary>What belongs into the purse flies there.</summary>
    public void Collect()
    {
        if (MenuUIManager.Instance is not { } menu || Flights.Instance is not { } flights)
            return;
        for (var i = 0; i < Math.Min(_used, MostCells); i++)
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
        if (!panel.IsOpen || _openFor > DropStep * MostCells + DropSeconds)
            return;
        _openFor += Time.RealDelta;
        Place();
    }

    private void Place()
    {
        var count = Math.Min(_used, MostCells);
        var rows = count <= OneRow ? 1 : count <= TwoRows ? 2 : 3;
        var gap = MathF.Min(WidestGap, Height / rows);
        for (var i = 0; i < count; i++)
        {
            var perRow = (count + rows - 1) / rows;
            int row = i / perRow, inRow = Math.Min(perRow, count - row * perRow);
            var pitch = MathF.Min(WidestPitch, Width / perRow);
            var x = (i % perRow - (inRow - 1) / 2f) * pitch;
            // The cord hangs lower in its middle.
            var y = ((rows - 1) / 2f - row) * gap + MathF.Abs(x) * 0.03f;
            var passed = MathHelper.Clamp((_openFor - i * DropStep) / DropSeconds, 0, 1);
            var rect = (RectTransform)_cells[i].Transform;
            rect.AnchoredPosition = new Vector2(x, y + DropWay * (1 - Ease.OutBack.At(passed)));
            _cells[i].group.Alpha = MathF.Min(1, passed * 3);
        }
    }
}
