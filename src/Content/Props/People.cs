using Duskfable.Content.Screens;

namespace Duskfable.Content;

/// <summary>Who lives by the way: a hermit at his shrine, traders with charms, and a talk before a fight.</summary>
internal static class People
{
    private const int Order = 34;

    private static readonly AnimatorController Hermit = new AnimatorController("hermit")
    {
        Clips =
        [
            new Clip("stand", 2.6f, ClipTrack.Resize("body", new(0, Vector2.One), new(1.3f, new Vector2(1.02f, 0.98f), Ease.InOut), new(2.6f, Vector2.One, Ease.InOut)), ClipTrack.Turn("body/arm", new(0, 0), new(1.3f, -2, Ease.InOut), new(2.6f, 0, Ease.InOut))) { Loop = true },
            new Clip("go", 0.7f, ClipTrack.Turn("body", new(0, -4), new(0.35f, 4, Ease.InOut), new(0.7f, -4, Ease.InOut)), ClipTrack.Turn("body/arm", new(0, 8), new(0.35f, -10, Ease.InOut), new(0.7f, 8, Ease.InOut))) { Loop = true },
        ],
    }.Loop("go", "Go").Loop("stand");

    private static readonly AnimatorController Fright = new AnimatorController("porter")
    {
        Clips =
        [
            new Clip("slip", 1.1f, ClipTrack.Turn("slider/porter", new(0, 0), new(0.35f, 8, Ease.Out), new(0.75f, -82, Ease.In), new(0.9f, -74, Ease.Out), new(1.1f, -82, Ease.In)), ClipTrack.Active("slider/fright", new(0, true), new(1, false)))
                { Events = [new(0, nameof(AvatarMove.HienChamThan)), new(0.4f, nameof(AvatarMove.StartNga))] },
        ],
    }.Final("Action", "slip");

    private static readonly AnimatorController Parting = new AnimatorController("talk")
    {
        Clips = [new Clip("part", 0.2f) { Events = [new(0.2f, nameof(CutSceneManager.closeDialog))] }, new Clip("wait", 1)],
    }.Once("close", "part").Loop("wait");

    public static void Register()
    {
        Prefabs.Register("people/shrine", Shrine);
        Prefabs.Register("people/trader", () => Trader(premium: false));
        Prefabs.Register("people/trader-rare", () => Trader(premium: true));
        Prefabs.Register("people/porter", Porter);
        Prefabs.Register("people/dialogue", Dialogue);
    }

    private static Entity Figure(string name, Animator anim, bool withStaff)
    {
        var body = Things.Picture(name, order: Pieces.Behind + 3).Named("body");
        body.Holding(withStaff ? Things.Picture("arm", 0.22f, 1.25f, Pieces.Behind + 4).Named("arm") : Pieces.Place("arm"));
        return new Entity("figure").With(anim).Holding(body);
    }

    /// <summary>The hero prays before it; the hermit speaks, and then shows him the way.</summary>
    private static Entity Shrine()
    {
        var anim = new Animator(Hermit);
        var figure = Figure("hermit", anim, withStaff: true);
        var bubble = Things.Picture("bubble", 0.9f, 2.5f, Pieces.Middle).Hidden();
        var way = new Tween { kind = TweenKind.MoveBy, points = [new Vector3(7, 0, 0)], duration = 5 };
        var hermit = new NPCScript { MySpriteOBJ = figure, anim = anim, TalkStyle = NPCScript.Kieu.DiBo, FirstTalk = bubble, dPath = way };
        way.Completed.Bind(hermit, nameof(NPCScript.DungLai));
        var shrine = new Entity("shrine").With(new MieuTho { NPC = hermit });
        Entity Tell(string message, float x, float delay) => new Entity(message) { Layer = GameLayers.Zone }
            .With(Pieces.Reach(1, 4, x), new TriggerAction { type = TriggerAction.TypeAction.SendMessage, Target = shrine, message = message, Delay = delay });
        return shrine.Holding(Things.Picture("shrine"), Pieces.Place("hermit", 2.3f).With(way, hermit).Holding(figure, bubble),
            new Entity("prayer") { Tag = GameTags.Mieu, Layer = GameLayers.HeroZone }.With(Pieces.Reach(2.4f, 3)),
            Tell(nameof(MieuTho.StartTalk), -0.8f, 0.4f), Tell(nameof(MieuTho.DanDuong), 1.4f, 0.8f));
    }

    /// <summary>Takes fright when the hero comes, and slips some way to the side.</summary>
    private static Entity Porter()
    {
        const float slides = 3;
        var anim = new Animator(Fright);
        var figure = Things.Picture("porter", order: Pieces.Behind + 3);
        var mark = Pieces.Place("fright", 0, 2.6f).With(new TextRenderer { Text = "!", Size = 1, Colour = StageColours.Gold, Order = Pieces.Front }, Things.Heard("enemy-alert")).Hidden();
        var (left, right) = (Pieces.Place("left", -slides), Pieces.Place("right", slides));
        var (slider, porter) = (new Entity("slider").Holding(figure, mark), new Entity("porter"));
        return porter.With(anim, new AvatarMove { avaTransform = slider.Transform, objTransform = figure.Transform, limitPoint1 = left.Transform, limitPoint2 = right.Transform, chamThan = mark })
            .Holding(slider, left, right, new Entity("trigger") { Layer = GameLayers.Zone }
                .With(Pieces.Reach(1, 4, -2.5f), new TriggerAction { type = TriggerAction.TypeAction.PlayAnimation, Target = porter }));
    }

    /// <summary>Offers a charm: a plain one as a gift, or a strong one for an advertisement.</summary>
    private static Entity Trader(bool premium)
    {
        var (anim, trader) = (new Animator(Hermit), new NPCBuff { isPremiumBuff = premium });
        trader.abilityBuff = [Kit.Sprite("icons/sword"), Kit.Sprite("icons/crit"), Kit.Sprite("icons/heart"), Kit.Sprite("icons/quick")];
        trader.buffHPIcon = Kit.Sprite("icons/heart");
        var (picture, name) = (Kit.Picture("icons/sword", 180), Kit.Heading(premium ? "" : "A gift for the road").Aligned(TextAlign.Centre));
        trader.mainBuffSlot = trader.premiumBuffSprite = picture.Need<Image>();
        trader.nameAbility = name.Need<Label>();
        var take = premium
            ? Kit.Button("WatchAdsButton", "Watch and take it", Accent.Gold, 460).OnClick(trader, nameof(NPCBuff.WatchAdsButton))
            : Kit.Button("BuffButton", "Take it", Accent.Jade, 460).OnClick(trader, nameof(NPCBuff.BuffButton), 0);
        trader.UI_Buff_Panel = Kit.Popup("Trader", Order, Kit.Panel("offer", 820, 640).At(Spot.Middle).Holding(
            name.At(Spot.Top, 0, 64), picture.At(Spot.Top, 0, 190),
            Kit.Column(18, take, Kit.Button("CloseButton", "Leave it", Accent.Quiet, 460, 88).OnClick(trader, nameof(NPCBuff.CloseButton))).At(Spot.Bottom, 0, 56)), escape: "CloseButton").With(Things.Heard("popup")).Hidden();
        return new Entity("trader") { Layer = GameLayers.Zone }.With(Pieces.Reach(1.6f, 3), trader)
            .Holding(Figure(premium ? "trader-rare" : "trader", anim, withStaff: false), Things.Picture("bubble", 0.5f, 2.4f), trader.UI_Buff_Panel);
    }

    /// <summary>Starts with the message "StartDialogue". Its lines are set on the map.</summary>
    private static Entity Dialogue()
    {
        var anim = new Animator(Parting);
        var talk = new CutSceneManager { animator = anim, dialogs = ["Who goes there?", "Somebody who wants to pass."] };
        var (who, words) = (Kit.NameText("", Palette.Ink).Hidden(), Kit.Words("", Palette.Ink, 36).Sized(1060, 96).Aligned(TextAlign.Left, VerticalAlign.Top).Hidden());
        (talk.nameText, talk.dialogText) = (who.Need<Label>(), words.Need<Label>());
        var sheet = Kit.LitSheet("go on", 1240, 220, Accent.Ember).At(Spot.Top, 0, 190).With(new Button()).OnClick(talk, nameof(CutSceneManager.TapScreen))
            .Holding(who.At(Spot.TopLeft, 90, 36), words.At(Spot.TopLeft, 92, 106));
        var screen = Kit.Screen("Talk", Order, sheet).WithKeys("go on").With(Things.Heard("popup")).Hidden();
        return new Entity("dialogue").With(talk, anim, new TalkScreen { talk = talk, screen = screen }).Holding(screen);
    }
}
