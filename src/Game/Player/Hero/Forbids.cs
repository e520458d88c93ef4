using static Duskfable.Game.HeroState;

namespace Duskfable.Game;

/// <summary>What the hero may do when: each action, and the states that forbid it.</summary>
internal static class Forbids
{
    public const HeroState
        Slash = Acting | Locked | Pushing | Elsewhere,
        /// <summary>The button that serves for all first looks for something to slash, and throws otherwise.</summary>
        SlashBeforeThrow = Slash | Held | Limping | Hanging,
        /// <summary>A slash carries him forward a little.</summary>
        SlashStep = Held | Perched | Limping,
        Throw = Acting | Bound | Pushing | Swimming | Praying | Limping | Hanging,
        Dash = Acting | Bound | Pushing | Elsewhere | Perched | Limping,
        Jump = Dashing | Slashing | OnRope | Bound | Elsewhere | Limping,
        Transform = Dashing | OnRope | Bound | Swimming | Praying | Perched | Limping,
        ShadowReturn = Acting | Bound | Dying | Swimming | Praying | Perched,
        GripWall = Dashing | Slashing | Swimming | Praying | Limping | Transformed,
        /// <summary>Levers, doors, whatever the button offers.</summary>
        Use = Acting | Bound | Pushing | Limping,
        KnockDown = Fallen | Dash;
}
