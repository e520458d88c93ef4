namespace Duskfable.Content;

/// <summary>Health bars over heads, and the numbers that jump out of them.</summary>
internal static class Gauges
{
    /// <summary>The camera's distance: bars have their drawn size.</summary>
    private const float Scale = 10;
    /// <summary>Ink round the letters of a number, in pixels of the canvas: gold and ember are lost on an evening sky without it.</summary>
    private const float Edge = 2.2f;

    private static readonly Color Venom = Palette.Hex(0x9BE564), Frost = Palette.Hex(0x9FDCF5), Shadow = Palette.Hex(0xD9A0F2);

    public static PlayerManager Bars() => new()
    {
        PlayerHudPrefab = Bar(104, 10, Palette.Jade, height: 1.6f),
        enemyHudPrefab = Bar(92, 10, Palette.Red),
        // The great bar shows a boss's health; from this one only the numbers rise.
        bossHudPrefab = Bar(200, 14, Palette.Ember, isSeen: false),
    };

    private static Entity Bar(float width, float thickness, Color colour, float height = 0, bool isSeen = true)
    {
        Entity Fill(string name, Color tint) => Kit.Box(name, width - 4, thickness - 4).At(Spot.Middle)
            .With(new Image { Colour = tint, FillMode = FillMode.FromLeft });
        Color Seen(Color tint) => isSeen ? tint : Color.Transparent;
        var bar = Kit.Box("bar", width, thickness).With(new Image { Colour = Seen(new Color(Palette.Ink, 220)) }, new Group())
            .Holding(Fill("Background", Seen(Palette.Cream)), Fill("Health", Seen(colour)));
        return new Entity("health bar").With(new HealthBar
        {
            HealthbarPrefab = bar.Need<RectTransform>(), scale = Scale, yOffset = height,
            alphaSettings = new AlphaSettings { nullFadeSpeed = 0 }, // an empty bar leaves with the dead
        });
    }

    public static HudManager Numbers() => new()
    {
        HudTrang = Number(Palette.Moon, 34),
        HudCrit = Number(Palette.Gold, 51, lean: 6),
        HudHeadshot = Word("Headshot!", Palette.Red, 50),
        HudPerfect = Number(Palette.Ember, 34, "Perfect ", lean: 6),
        HudLua = Number(Palette.Ember, 32),
        HudBang = Number(Frost, 32),
        HudSet = Number(Palette.Gold, 34),
        HudDoc = Number(Venom, 32),
        HudDark = Number(Shadow, 34),
        HudCritTim = Number(Shadow, 51, lean: 6),
        LuaUp = Number(Palette.Ember, 42),
        BangUp = Number(Frost, 42),
        SetUp = Number(Palette.Gold, 44),
        DocUp = Number(Venom, 42),
        DarkUp = Number(Shadow, 44),
        CritDarkUp = Number(Shadow, 56, lean: 6),
        HudHp = Number(Palette.Jade, 36, "+"),
        HudRed = Number(Palette.Red, 40, "-"),
        HudDodge = Word("Miss", Palette.Mist, 34),
        HudDeath = Word("Slain", Palette.Red, 56),
        HudLvUp = Word("Level up!", Palette.Gold, 50),
        HudGold = Number(Palette.Gold, 36, "+"),
        HudDm = Number(Palette.Jade, 36, "+"),
    };

    private static DamageNumber Word(string word, Color colour, float size)
    {
        var number = Number(colour, size, word);
        number.seconds = 0.9f;
        return number;
    }

    private static DamageNumber Number(Color colour, float size, string word = "", float lean = 0)
    {
        Label Text(Color tint) => new() { Font = FontFace.ReadingBold, FontSize = size, Colour = tint, Wrap = false, FitsText = true };
        var letters = Text(colour);
        letters.Edge = Edge;
        letters.EdgeColour = Palette.Ink;
        var number = new DamageNumber
        {
            word = word, lean = lean, label = letters, shadow = Text(Palette.Ink), group = new Group { Usable = false, BlocksTouches = false },
        };
        Kit.Box("number", 1, 1).With(number.group, number).Holding(
            Kit.Box("shadow").At(Spot.Middle, 2.5f, 3).With(number.shadow), Kit.Box("text").At(Spot.Middle).With(number.label));
        return number;
    }
}
