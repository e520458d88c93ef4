namespace Duskfable.Content;

/// <summary>What lies above what on the screen, from below.</summary>
public enum ScreenLayer
{
    Wall,

    // While he plays.
    Hurt, Numbers, Hud, Track, Banner, Journal, Talk, Curtain,
    CardCover, Cards, CardOffer,

    // The menu.
    Pages, Tabs, Rooms, Purse,

    // Over both.
    Popups, Wallet, Hunger, Countdown, Trader, Guides, Rewards, Choice, PieceSheet, Tutorial, Consent, Toasts, Loading, Warning, Focus,

    /// <summary>On the way to another scene: nothing of the old one shines through, not even the corners round a button.</summary>
    Leaving,

    /// <summary>While a short play is given, the game stands still behind it.</summary>
    Play,
}
