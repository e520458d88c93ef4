namespace Duskfable.Game;

/// <summary>
/// One thing that a boss can do: the movement that shows it, how long it holds him, how far it carries him, and what happens at the moments
/// that the movement calls. His class says what he does (<see cref="ArenaBoss.Learn"/>), whoever builds him sets the numbers.
/// </summary>
public sealed class BossSkill(string movement)
{
    internal readonly string movement = movement;

    // ---- numbers ----

    /// <summary>Seconds for which it holds him: a little longer than the movement, for that is when he can be struck.</summary>
    public float seconds = 2;
    /// <summary>He begins it only when the hero is nearer than this.</summary>
    public float reach = float.PositiveInfinity;
    /// <summary>Seconds that he needs afterwards until he can do it again; half beaten some need fewer.</summary>
    public float pause;
    /// <summary>How often the movement comes in a row.</summary>
    public int times = 1;
    /// <summary>Where the moments "Dash" and "DashSmall" carry him: how fast, and for how long.</summary>
    public (float Speed, float Seconds) dash, dashSmall;
    /// <summary>He turns to the hero before "Dash", or before "DashSmall".</summary>
    public bool turnsAtDash, turnsAtDashSmall;
    /// <summary>These dashes end at the hero's feet; without it they carry him past the hero.</summary>
    public bool stopsAtHero;
    /// <summary>What hurts between the moments "EnableCollider" and "DisableCollider".</summary>
    public Entity? box;

    // ---- what he does ----

    internal Action? begins, repeats, ends, strikes, dashes, steps, opens, closes, sounds;
    internal Func<IEnumerator<Wait>>? course;

    /// <summary>Seconds until he can do it again.</summary>
    internal float wait;
}
