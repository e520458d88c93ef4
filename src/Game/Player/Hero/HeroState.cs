namespace Duskfable.Game;

/// <summary>All that the hero can be busy with, one bit for each bool of his state.</summary>
[Flags]
internal enum HeroState
{
    None = 0,
    /// <summary>By a hook's throw, a kick or a trap.</summary>
    Held = 1 << 0,
    /// <summary>By a recoil or a fall.</summary>
    Locked = 1 << 1,
    Dashing = 1 << 2,
    Slashing = 1 << 3,
    OnRope = 1 << 4,
    Pushing = 1 << 5,
    Swimming = 1 << 6,
    Flying = 1 << 7,
    Praying = 1 << 8,
    Sitting = 1 << 9,
    Hanging = 1 << 10,
    Limping = 1 << 11,
    Transformed = 1 << 12,
    Dying = 1 << 13,
    Fallen = 1 << 14,

    /// <summary>What he is in the middle of.</summary>
    Acting = Dashing | Slashing | OnRope,
    /// <summary>What takes his body from him.</summary>
    Bound = Held | Locked,
    /// <summary>Where his feet are not his own.</summary>
    Elsewhere = Swimming | Flying | Praying,
    Perched = Sitting | Hanging,
}
