namespace Duskfable.Game;

/// <summary>
/// What a stage's enemies resist and what hurts them more: fixed by content, rolled when the stage starts, or absent. It stands in every
/// stage, since the hero's cards, swords and numbers read it unasked.
/// </summary>
[Order(StartOrder.MapBuffs)]
public class MapBuffManager : Component
{
    public const int RED_RATE = 3, YELLOW_RATE = 17, BLUE_RATE = 35, PURPLE_RATE = 45;
    public const int RED_THRESHOLD = 3, YELLOW_THRESHOLD = 20, BLUE_THRESHOLD = 55;
    public const float damageDo = 1, damageVang = 0.5f, damageTim = 0.35f, damageXanh = 0.25f;

    /// <summary>Each element as the two lists call it, with its coloured name.</summary>
    private static readonly (KhangBuff Immune, TangSatThuongBuff Weak, string Name)[] Elements =
    [
        (KhangBuff.Lua, TangSatThuongBuff.Lua, "<color=#F89D1E>Fire</color>"),
        (KhangBuff.Doc, TangSatThuongBuff.Doc, "<color=#7ED612>Poison</color>"),
        (KhangBuff.Set, TangSatThuongBuff.Set, "<color=#FFF100>Lightning</color>"),
        (KhangBuff.Dark, TangSatThuongBuff.Dark, "<color=#AB0B93>Dark</color>"),
        (KhangBuff.Bang, TangSatThuongBuff.Bang, "<color=#02FFF5>Ice</color>"),
    ];

    public static MapBuffManager Instance;

    public KhangBuff khangBuff;
    public TangSatThuongBuff tangSatThuongBuff = TangSatThuongBuff.None;
    public List<TangSatThuongBuff> satThuongBuffList = [];
    /// <summary>How much more the weak element hurts: 0.25 is a quarter.</summary>
    public float satThuongBuffDamageExtra;

    public Entity immuPanel, buffPanel;
    public Label ImmuText, BuffText;
    /// <summary>Short lines of the pause panel; the second ones stand alone.</summary>
    public Label ImmuTextPause, ImmuTextPause2, BuffTextPause, BuffTextPause2;

    /// <summary>For the pause board; null when there is nothing to tell.</summary>
    public string? ResistanceLine => Resisted is { } name ? $"{name} Immune" : null;
    public string? WeaknessLine => Feared is { } name ? $"{satThuongBuffDamageExtra * 100}% {name} Damage" : null;

    private string? Resisted => Array.Find(Elements, element => element.Immune == khangBuff).Name;
    private string? Feared => Array.Find(Elements, element => element.Weak == tangSatThuongBuff).Name;

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        Roll();
        var resists = khangBuff != KhangBuff.None;
        var suffers = tangSatThuongBuff != TangSatThuongBuff.None;
        SetShown(ImmuTextPause, resists && suffers);
        SetShown(ImmuTextPause2, resists && !suffers);
        SetShown(BuffTextPause, resists && suffers);
        SetShown(BuffTextPause2, !resists && suffers);
        WriteResistance(resists);
        WriteWeakness(suffers);
    }

    private void Roll()
    {
        if (khangBuff == KhangBuff.Random)
            khangBuff = Elements[Rng.Int(0, Elements.Length)].Immune;
        if (tangSatThuongBuff == TangSatThuongBuff.Random)
        {
            satThuongBuffList = [.. Elements.Where(element => element.Immune != khangBuff).Select(element => element.Weak)];
            tangSatThuongBuff = satThuongBuffList[Rng.Int(0, satThuongBuffList.Count)];
        }
        satThuongBuffDamageExtra = Rng.Int(0, 100) switch
        {
            < RED_THRESHOLD => damageDo,
            < YELLOW_THRESHOLD => damageVang,
            < BLUE_THRESHOLD => damageXanh,
            _ => damageTim,
        };
    }

    private void WriteResistance(bool resists)
    {
        if (!resists)
        {
            immuPanel.Alive()?.Destroy();
            return;
        }
        Write(ImmuText, $"Enemies are unaffected by {Resisted}");
        Write(ImmuTextPause, ResistanceLine!);
        Write(ImmuTextPause2, ResistanceLine!);
    }

    private void WriteWeakness(bool suffers)
    {
        if (!suffers)
        {
            buffPanel.Alive()?.Destroy();
            return;
        }
        Write(BuffText, $"Enemies take <color=#FFD54A>+{satThuongBuffDamageExtra * 100}%</color> damage from {Feared}");
        Write(BuffTextPause, WeaknessLine!);
        Write(BuffTextPause2, WeaknessLine!);
    }

    private static void SetShown(Label label, bool shown)
    {
        if (label != null)
            label.Entity.Active = shown;
    }

    private static void Write(Label label, string text)
    {
        if (label != null)
            label.Text = text;
    }
}
