namespace Duskfable.Game;

/// <summary>
/// How the hero feels in the hand. All of it is here; lengths are world units, times seconds, and he is 2.3 units high.
/// <para>
/// With these numbers he has his full speed of 7.4 units a second in the second frame and stands in the frame in which the key is let go; a jump
/// is 3.6 units high and 1.1 s long, with a second one 7.2 units and 1.9 s; a dash leads 7.3 units ahead in a quarter of a second.
/// </para>
/// </summary>
public partial class NinjaMovementScript
{
    // ---- his body ----

    public static readonly Vector2 BodySize = new(0.9f, 2.3f);
    public const float Mass = 1;
    /// <summary>The share of the hero's speed that air takes in a second.</summary>
    public const float Drag = 2;
    /// <summary>The same of his turning.</summary>
    public const float TurningDrag = 60;

    // ---- running ----

    /// <summary>Given at once when he starts or turns, in units a second.</summary>
    internal const float maxVelocity = 7;
    /// <summary>The same transformed. With so little he is slower than on his own feet for a second after each turn.</summary>
    public float maxVelocityTrans = maxVelocity / 3;
    /// <summary>
    /// A force for every second of running; a hundred of it are one unit a second at full speed. The others take its place while their
    /// state lasts.
    /// </summary>
    internal float PlayerSpeed = 750;
    internal float swimSpeed = 600, flySpeed = 600, hurtSpeed = 300, praySpeed = 300, PlayerSpeedTrans = 850;

    // ---- jumping ----

    /// <summary>Units a second, upward; held for the first fifth of a second.</summary>
    public float JumpForce { get; internal set; } = 12;
    /// <summary>He is so many times as heavy as other things while he is in the air.</summary>
    public float gravityScalef { get; internal set; } = 3;
    internal bool DoubleJump = true;
    /// <summary>How often a second jump is a somersault, in percent.</summary>
    internal const float tiLeLon = 30;

    // ---- dashing and slashing ----

    /// <summary>Seconds, and units a second: with the older controls, and with the newer ones in the air and on the ground.</summary>
    internal const float dashSpeedUp = 28, dashSpeedDown = 28;
    public float dashTime { get; internal set; } = 0.25f;
    public float dashSpeed { get; internal set; } = 28;
    /// <summary>The attack button may slash.</summary>
    public bool ChemAbility = true;
    /// <summary>Seconds of a slash, of which it takes 0.1 to reach a hook.</summary>
    public float chemTime { get; internal set; } = 0.3f;

    // ---- pushes, as forces of one step: fifty give his mass a speed of one ----

    /// <summary>Of a slash, of a parry or a fall, of the wind when he changes his shape in it; and of his hands against a block, in every step.</summary>
    internal float chemForce = 400, BatRaForce = 350, forceUp = 300, pushForce = 2000;

    // ---- for how long, in seconds ----

    /// <summary>Transformed; without control after a parry and after a fall; limping.</summary>
    internal float timeTrans = 6, tgbthuong = 0.4f, tgbthuongNgaNgua = 0.8f, hurtDelay = 4;

    // ---- rides on a rope, and the camera ----

    /// <summary>Units a step, and how far before the end his landing begins.</summary>
    internal const float speedDu = 0.5f, DistanceDu = 2;
    /// <summary>From there until he lets go. Longer than his somersault, and he hangs at the hook without his rope.</summary>
    public float landingSeconds = 1.5f;
    /// <summary>How lazily the camera follows a ride, and the part of its way that it makes up in a second otherwise.</summary>
    internal const float horiBay = 0.5f, timeToMoveTarget = 1;
}
