namespace Duskfable.Content;

/// <summary>Who lives by the way: a hermit at his shrine, traders with abilities, a porter, and a talk before a fight.</summary>
internal static class People
{
    private static readonly Clip Stands = new("stand", 1, ClipTrack.Turn("body", new ClipKey<float>(0, 0)));

    private static readonly Clip Goes = new("go", 0.7f,
        ClipTrack.Turn("body", new(0, -4), new(0.35f, 4, Ease.InOut), new(0.7f, -4, Ease.InOut))) { Loop = true };

    private static readonly Clip Slips = new("slip", 1.1f,
        ClipTrack.Turn("slider/porter",
            new(0, 0), new(0.35f, 8, Ease.Out), new(0.75f, -82, Ease.In), new(0.9f, -74, Ease.Out), new(1.1f, -82, Ease.In)),
        ClipTrack.Active("slider/fright", new(0, true), new(1, false)))
    {
        Events = [new(0, nameof(AvatarMove.HienChamThan)), new(0.4f, nameof(AvatarMove.StartNga))],
    };

    private static readonly AnimatorController
        Wanderer = new AnimatorController("wanderer") { Clips = [Stands, Goes] }.Loop("go", "Go").Loop("stand"),
        Porter = new AnimatorController("porter") { Clips = [Slips] }.Final("Action", "slip"),
        Talk = new AnimatorController("talk")
        {
            Clips = [new Clip("part", 0.2f) { Events = [new(0.2f, nameof(CutSceneManager.closeDialog))] }, new Clip("wait", 1)],
        }.Once("close", "part").Loop("wait");

    public static void Register()
    {
        Prefabs.Register("people/shrine", Shrine);
        Prefabs.Register("people/trader", () => Trader("trader", premium: false));
        Prefabs.Register("people/trader-rare", () => Trader("trader-rare", premium: true));
        Prefabs.Register("people/porter", Startled);
        Prefabs.Register("people/dialogue", Dialogue);
        Prefabs.Register("people/card-reading", CardReading.Build);
    }

    /// <summary>The hero prays before it; the hermit speaks, and then shows him the way.</summary>
    private static Entity Shrine()
    {
        var anim = new Animator(Wanderer);
        var figure = new Entity("figure").With(anim).Holding(Townsfolk.Figure("hermit").Named("body"));
        var paper = Speech.Bubble(out var bubble);
        var says = new Says { bubble = bubble };
        var talk = new Entity("talk").Hidden().With(says, PropKit.Heard("bubble"));
        var way = new Tween { kind = TweenKind.MoveBy, points = [new Vector3(7, 0, 0)], duration = 5 };
        var hermit = new NPCScript { MySpriteOBJ = figure, anim = anim, TalkStyle = NPCScript.Kieu.DiBo, FirstTalk = talk, dPath = way };
        way.Completed.Bind(hermit, nameof(NPCScript.DungLai));

        var shrine = new Entity("shrine").With(new MieuTho { NPC = hermit }, new Hermit { talk = says });
        return shrine.Holding(
            PropKit.Picture("shrine"),
            ThingKit.Place("hermit", 2.3f).With(way, hermit).Holding(figure, talk, paper),
            new Entity("prayer") { Tag = GameTags.Mieu, Layer = GameLayers.HeroZone }.With(ThingKit.Reach(2.4f, 3)),
            PropKit.Trigger(shrine, nameof(MieuTho.StartTalk), -0.8f, 0.4f),
            PropKit.Trigger(shrine, nameof(MieuTho.DanDuong), 1.4f, 0.8f));
    }

    /// <summary>Takes fright when the hero comes, and slips some way to the side.</summary>
    private static Entity Startled()
    {
        const float slides = 3;
        var figure = Townsfolk.Figure("porter");
        var mark = ThingKit.Place("fright", 0, 2.6f).Hidden()
            .With(new TextRenderer { Text = "!", Size = 1, Colour = StageColours.Gold, Order = WorldOrder.Front }, PropKit.Heard("enemy-alert"));
        var slider = new Entity("slider").Holding(figure, mark);
        var (left, right) = (ThingKit.Place("left", -slides), ThingKit.Place("right", slides));

        var porter = new Entity("porter").With(new Animator(Porter), new AvatarMove
        {
            avaTransform = slider.Transform, objTransform = figure.Transform, chamThan = mark,
            limitPoint1 = left.Transform, limitPoint2 = right.Transform,
        });
        return porter.Holding(slider, left, right, PropKit.Trigger(porter));
    }

    /// <summary>Offers an ability: a plain one as a gift, or a strong one for an advertisement.</summary>
    private static Entity Trader(string figure, bool premium)
    {
        var trader = new NPCBuff
        {
            isPremiumBuff = premium, buffHPIcon = Kit.Sprite("icons/heart"),
            abilityBuff = [Kit.Sprite("icons/sword"), Kit.Sprite("icons/crit"), Kit.Sprite("icons/heart"), Kit.Sprite("icons/quick")],
            abilityWords = ["You have more attack.", "Your crit rate is higher.", "You have more HP.", "You have more attack speed."],
        };
        trader.UI_Buff_Panel = premium
            ? Offer(trader,
                Kit.Button("WatchAdsButton", "Claim for an ad", Accent.Gold, 460).OnClick(trader, nameof(NPCBuff.WatchAdsButton)).Into(out trader.watchAnswer),
                Kit.Button("GiftButton", "Claim", Accent.Jade, 460).OnClick(trader, nameof(NPCBuff.RewardWatchAdsPremiumBuff)).Into(out trader.giftAnswer))
            : Offer(trader, Kit.Button("BuffButton", "Claim", Accent.Jade, 460).OnClick(trader, nameof(NPCBuff.BuffButton), 0));
        return ThingKit.Zone("trader", 1.6f, 3, trader)
            .Holding(Townsfolk.Figure(figure), PropKit.Picture("bubble", 0.5f, 2.4f), trader.UI_Buff_Panel);
    }

    private static Entity Offer(NPCBuff trader, params Entity[] take)
    {
        const string leave = nameof(NPCBuff.CloseButton);
        var name = Kit.Heading(trader.isPremiumBuff ? "" : "A gift for the road").Aligned(TextAlign.Centre);
        var picture = Kit.Picture("icons/sword", 180);
        var words = Kit.Words("", Palette.Mist).Sized(640, 76).Aligned(TextAlign.Centre);
        trader.nameAbility = name.Need<Label>();
        trader.words = words.Need<Label>();
        trader.mainBuffSlot = trader.premiumBuffSprite = picture.Need<Image>();

        var answers = Kit.Column(18, [.. take, Kit.Button(leave, "No, thank you", Accent.Quiet, 460, 88).OnClick(trader, leave)]);
        var sheet = Kit.Panel("offer", 820, 700).At(Spot.Middle)
            .Holding(name.At(Spot.Top, 0, 64), picture.At(Spot.Top, 0, 146), words.At(Spot.Top, 0, 340), answers.At(Spot.Bottom, 0, 56));
        return Kit.Popup("Trader", ScreenLayer.Trader, sheet, escape: leave).With(PropKit.Heard("popup")).Hidden();
    }

    /// <summary>Starts with the message "StartDialogue". Its lines are set on the map.</summary>
    private static Entity Dialogue()
    {
        const string goOn = "go on";
        var who = Kit.NameText("", Palette.Ink).Hidden();
        var words = Kit.Words("", Palette.Ink, 36).Sized(1060, 96).Aligned(TextAlign.Left, VerticalAlign.Top).Hidden();
        var anim = new Animator(Talk);
        var talk = new CutSceneManager
        {
            animator = anim, nameText = who.Need<Label>(), dialogText = words.Need<Label>(),
            dialogs = ["Who goes there?", "Somebody who wants to pass."],
        };

        var sheet = Kit.LitSheet(goOn, 1240, 220, Accent.Ember).At(Spot.Top, 0, 190)
            .With(new Button()).OnClick(talk, nameof(CutSceneManager.TapScreen))
            .Holding(who.At(Spot.TopLeft, 90, 36), words.At(Spot.TopLeft, 92, 106));
        var screen = Kit.Screen("Talk", ScreenLayer.Trader, sheet).WithKeys(goOn, inPlay: true).With(PropKit.Heard("popup")).Hidden();
        return new Entity("dialogue").With(talk, anim, new TalkScreen { talk = talk, screen = screen }).Holding(screen);
    }
}
