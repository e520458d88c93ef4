namespace Duskfable.Desktop;

/// <summary>How the pilot plays.</summary>
internal enum PlayStyle
{
    /// <summary>Like somebody who knows the game.</summary>
    Well,
    /// <summary>Stands about wherever he comes, and falls into every hole.</summary>
    Clumsy,
    /// <summary>Runs to the right, strikes and leaps without looking.</summary>
    Hammerer,
    /// <summary>The same, but he never strikes.</summary>
    Jumper,
}
