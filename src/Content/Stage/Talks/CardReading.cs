namespace Duskfable.Content;

/// <summary>An old lady lays four cards for whoever comes to her, and tells what the one that he picks means. She does it once a night.</summary>
internal sealed class CardReading : HeroTrigger
{
    private const int Laid = 4;

    /// <summary>Each card, its picture, and what she makes of it.</summary>
    private static readonly (string Name, string Picture, string Meaning)[] Pack =
    [
        ("The Candle", "candle", "Somebody's waiting up for you."),
        ("The Gong", "gong", "You'll be early for something. Take a coat."),
        ("The Drum", "drum", "There'll be a knock. Not at the door."),
        ("The Hat", "hat", "You'll lose one, and find a better one. It'll be yours."),
        ("The Chest", "chest", "There's something in it, young man. There always is."),
        ("The Key", "key", "You've got it already. Try the other pocket."),
        ("The Buffalo", "buffalo", "Let him go first. He will anyway."),
        ("The Cracker", "cracker", "A loud day. I'd stay in."),
        ("The Scroll", "scroll", "A letter's on its way. It's afraid of heights."),
        ("The Harvest", "harvest", "You'll eat well. Somebody else will cook."),
        ("The Monkey", "monkey", "That one's always on top. I don't know how he does it."),
        ("The Eye", "eye", "Somebody's watching you. I only looked up."),
    ];

    private readonly Entity _screen;
    private readonly Label _says;
    private readonly AbilityCardShowcase _row;
    private readonly (string Name, string Picture, string Meaning)[] _dealt = new (string, string, string)[Laid];

    private CardReading()
    {
        var says = Kit.Words("Pick one, young man.", Palette.Moon, 40).Sized(1500, 60).Aligned(TextAlign.Centre);
        _says = says.Need<Label>();
        var row = CardRow.Build(out _row, [.. Pack.Take(Laid).Select(card => (card.Name, (Sprite?)Kit.Sprite("icons/" + card.Picture), ""))]);
        var sheet = Kit.Box("reading", 1700, 920).At(Spot.Middle).Holding(
            row.At(Spot.Top), says.At(Spot.Bottom, 0, 150),
            Kit.Button(nameof(CloseButton), "Thank you", Accent.Quiet, 420).OnClick(this, nameof(CloseButton)).At(Spot.Bottom, 0, 20));
        _screen = Kit.Popup("Card reading", ScreenLayer.Trader, sheet, nameof(CloseButton), "laid 1").With(_row).Hidden();
        _row.OnSelected.Add(Tell);
    }

    public static Entity Build()
    {
        var reading = new CardReading();
        return ThingKit.Zone("card reading", 1.2f, 3, reading).Holding(reading._screen);
    }

    protected override void Entered()
    {
        SwitchOff();
        Lay();
        // The cards hide the stage, so nothing goes on behind them.
        MainEventsLog.Instance.StopPlayer();
        StageTime.Hold(this);
        _screen.Active = true;
    }

    public void CloseButton()
    {
        _screen.Active = false;
        StageTime.Release(this);
        MainEventsLog.Instance.GetControl();
    }

    private void Lay()
    {
        var first = Rng.Int(0, Pack.Length);
        for (var i = 0; i < Laid; i++)
        {
            _dealt[i] = Pack[(first + 5 * i) % Pack.Length];
            _row.cards[i].SetContentForRoll(_dealt[i].Name, Kit.Sprite("icons/" + _dealt[i].Picture), "");
        }
    }

    private void Tell(AbilityCardMotion card)
    {
        card.abilityDescriptionText.Text = _dealt[Array.IndexOf(_row.cards, card)].Meaning;
        _says.Text = "";
        // What is left to press is the way out.
        _screen.Need<MenuKeys>().first = nameof(CloseButton);
        foreach (var other in _row.cards)
            other.Need<Button>().Usable = false;
    }
}
