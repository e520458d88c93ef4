namespace Duskfable.Content;

/// <summary>The small stage as it is seen from the last row: what one watches while somebody fetches a gift.</summary>
internal static class ShortPlay
{
    private const float Width = 1360;
    private const float Height = 765;
    /// <summary>The stage's lower edge on the screen.</summary>
    private const float Floor = 222;
    /// <summary>So far the puppets stand from the middle.</summary>
    private const float Apart = 325;
    /// <summary>The hand that holds them is below the edge.</summary>
    private const float Hand = 26;

    private static readonly string[] Scenes = ["village", "kites", "wishing-tree"];
    private static readonly string[] Audience = ["ba", "mai", "tu", "hoa", "suzu", "ren", "otoki"];
    private static readonly Color Dark = Palette.Hex(0x0C0820), Wood = Palette.Hex(0x5E3547);

    public static Entity Build(Sketch play)
    {
        var stage = new SmallStage
        {
            play = play, voice = new AudioSource(), heads = new RectTransform[Audience.Length],
            curtainSfx = AudioClip.Get("shoji"), leftSfx = AudioClip.Get("text-grown"), rightSfx = AudioClip.Get("text-young"),
            flySfx = AudioClip.Get("explosion-small"), bowSfx = AudioClip.Get("claim-small"),
        };
        stage.left = Puppet(play.left, looksLeft: false);
        stage.right = Puppet(play.right, looksLeft: true);
        (stage.left.other, stage.right.other) = (stage.right, stage.left);
        var scene = Scenes[play.name.Length % Scenes.Length];

        var opening = Kit.Box("opening", Width, Height).At(Spot.Bottom, 0, Floor).Holding(
            Kit.Picture("screens/scenes/" + scene, Width, Height).At(Spot.Middle),
            stage.left.Entity, stage.right.Entity,
            Kit.Picture("effects/burst", 520).At(Spot.Bottom).Into(out stage.bang), Half(stage, 0), Half(stage, 1), Bubble(stage));
        opening.Rect().Clips = true;
        return Kit.Screen("ShortPlay", ScreenLayer.Play,
            Kit.Box("dark").Filling().With(new Image { Colour = Palette.Backdrop, CatchesTouches = true }),
            Kit.Box("light", 2900, 1300).At(Spot.Middle, 0, -240).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(Palette.Ember, 0.5f) }),
            opening, Frame(), House(stage), Way(stage)).With(stage, stage.voice);
    }

    private static Marionette Puppet(string figure, bool looksLeft)
    {
        var puppet = new Marionette { looksLeft = looksLeft, figure = new PuppetGraphic(figure) };
        Kit.Box(figure, 0, 0,
            Kit.Box("stick", 12, 560).At(Spot.Top, 0, -30).With(new Image { Colour = Wood }),
            Kit.Box("figure").At(Spot.Middle).With(puppet.figure)).At(Spot.Bottom, looksLeft ? Apart : -Apart, Hand).With(puppet);
        return puppet;
    }

    private static Entity Bubble(SmallStage stage)
    {
        stage.tail = Kit.Picture("screens/bubble-tail").At(Spot.Bottom, 0, -42).Rect();
        stage.tail.Floats = true;
        var paper = Kit.Row(0, Kit.Number("", Palette.Ink, 40).Into(out stage.words)).Holding(stage.tail.Entity).At(Spot.Bottom);
        paper.Need<Layout>().Padding = (40, 20, 40, 26);
        stage.bubble = paper.Rect();
        return paper.With(new Image { Sprite = Kit.Sprite("screens/bubble") }).Hidden();
    }

    /// <summary>A curtain is gathered towards its post.</summary>
    private static Entity Half(SmallStage stage, int side)
    {
        var half = Kit.Box("curtain", Width / 2 + 8, Height).At(side == 0 ? Spot.Left : Spot.Right).With(new Image { Sprite = Kit.Sprite("screens/curtain") });
        stage.curtains = [.. stage.curtains, half.Rect()];
        return half;
    }

    private static Entity Frame() => Kit.Box("frame", Width, Height).At(Spot.Bottom, 0, Floor).Holding(
        Post(Spot.Left), Post(Spot.Right),
        Kit.Picture("screens/awning", Width + 150, 104).At(Spot.Top, 0, -44),
        Kit.Box("board", Width + 150, 96).At(Spot.Bottom, 0, -70).With(new Image { Sprite = Kit.Sprite("screens/shelf") })
            .Holding(Kit.Row(132, [.. Enumerable.Range(0, 9).Select(_ => Kit.Picture("screens/pip", 30).Tinted(Palette.Gold))]).At(Spot.Middle)),
        Kit.Picture("screens/lantern-lit").At(Spot.TopLeft, -204, 70), Kit.Picture("screens/lantern-lit").At(Spot.TopRight, -204, 70));

    private static Entity Post(Spot side) => Kit.Box("post", 30, Height + 60).At(side, -30).With(new Image { Colour = Wood });

    /// <summary>Those in front of the player, dark against the light.</summary>
    private static Entity House(SmallStage stage)
    {
        const float width = 330;
        const float step = 300;
        var house = Kit.Box("house", 0, 0).At(Spot.Bottom);
        for (var i = 0; i < Audience.Length; i++)
        {
            var head = Kit.Picture("screens/people/" + Audience[i], width, width * 534 / 480).Tinted(Dark)
                .At(Spot.Bottom, (i - (Audience.Length - 1) / 2f) * step, -150 - i % 2 * 34);
            stage.heads[i] = head.Rect();
            house.Holding(head);
        }
        return house;
    }

    private static Entity Way(SmallStage stage) => Kit.Strip(Kit.KeyHint("Esc", "leave, without the gift")).At(Spot.BottomRight, 40, 32)
        .With(new Button { TouchMargin = 16 }).OnClick(stage, nameof(SmallStage.Leave));
}
