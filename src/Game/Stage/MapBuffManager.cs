namespace Duskfable.Game;

/// <summary>
/// What a stage's enemies resist and what hurts them more: fixed by content, rolled when the stage starts, or absent. It stands in every
/// stage, since the hero's cards, swords and numbers read it unasked.
/// </summary>
[Order(StartOrder.MapBuffs)]
public class MapBuffManager : Component
{
    public const int RED_THRESHOLD = 3;
    public const int YELLOW_THRESHOLD = 20;
    public const int BLUE_THRESHOLD = 55;
    public const float damageDo = 1;
    public const float damageVang = 0.5f;
    public const float damageTim = 0.35f;
    public const float damageXanh = 0.25f;

    /// <summary>Each element as the two lists call it, with its coloured name.</summary>
    private static readonly (KhangBuff Immune, TangSatThuongBuff Weak, string Name)[] Elements =
    [
        (KhangBuff.Lua, TangSatThuongBuff.Lua, "<color=#F89D1E>Fire</color>"),
        (KhangBuff.Doc, TangSatThuongBuff.Doc, "<color=#7ED612>Poison</color>"),
        (KhangBuff.Set, TangSatThuongBuff.Set, "<color=#FFF100>Lightning</color>"),
        (KhangBuff.Dark, TangSatThuongBuff.Dark, "<color=#AB0B93>Dark</color>"),
        (KhangBuff.Bang, TangSatThuongBuff.Bang, "<color=#02FFF5>Ice</color>"),
    ];

    public static MapBuffManager Instance { get => field.Alive()!; private set; }

    public KhangBuff khangBuff;
    public TangSatThuongBuff tangSatThuongBuff = TangSatThuongBuff.None;
    public List<TangSatThuongBuff> satThuongBuffList = [];
    /// <summary>How much more the weak element hurts: 0.25 is a quarter.</summary>
    public float satThuongBuffDamageExtra;

    public Entity immuPanel, buffPanel;
    public Label ImmuText, BuffText;
    /// <summary>Short lines of the pause panel; the second ones stand alone.</summary>
    public Label ImmuTextPause, ImmuTextPause2, BuffTextPause, BuffTextPause2;

    /// <summary>The line on the pause board; null when there is nothing to tell.</summary>
    private string? ResistanceLine => Resisted is { } name ? $"{name} Immune" : null;
    private string? WeaknessLine => Feared is { } name ? $"{satThuongBuffDamageExtra * 100}% {name} Damage" : null;

    private string? Resisted => Array.Find(Elements, element => element.Immune == khangBuff).Name;
    private string? Feared => Array.Find(Elements, element => element.Weak == tangSatThuongBuff).Name;

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        Roll();
        WriteOnPauseBoard(ImmuTextPause, BuffTextPause, ImmuTextPause2, BuffTextPause2);
        if (Resisted is null)
            immuPanel.Alive()?.Destroy();
        else
            Optional.Write(ImmuText, $"Enemies are unaffected by {Resisted}");
        if (Feared is null)
            buffPanel.Alive()?.Destroy();
        else
            Optional.Write(BuffText, $"Enemies take <color=#FFD54A>+{satThuongBuffDamageExtra * 100}%</color> damage from {Feared}");
    }

    /// <summary>Two lines that stand together, or one that stands alone.</summary>
    public void WriteOnPauseBoard(Label immune, Label weak, Label immuneAlone, Label weakAlone)
    {
        var resistance = ResistanceLine;
        var weakness = WeaknessLine;
        Tell(immune, resistance, weakness != null);
        Tell(weak, weakness, resistance != null);
        Tell(immuneAlone, resistance, weakness == null);
        Tell(weakAlone, weakness, resistance == null);

        static void Tell(Label label, string? line, bool fits)
        {
            if (label == null)
                return;
            label.Entity.Active = line != null && fits;
            label.Text = line ?? "";
        }
    }

    private void Roll()
    {
        if (khangBuff == KhangBuff.Random)
            khangBuff = Picker.Any(Elements).Immune;
        if (tangSatThuongBuff == TangSatThuongBuff.Random)
        {
            satThuongBuffList = [.. Elements.Where(element => element.Immune != khangBuff).Select(element => element.Weak)];
            tangSatThuongBuff = Picker.Any(satThuongBuffList);
        }
        satThuongBuffDamageExtra = Rng.Int(0, 100) switch
        {
            < RED_THRESHOLD => damageDo,
            < YELLOW_THRESHOLD => damageVang,
            < BLUE_THRESHOLD => damageXanh,
            _ => damageTim,
        };
    }
}
