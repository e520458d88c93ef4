using System.Runtime.CompilerServices;

namespace Duskfable.Game;

/// <summary>
/// The layers of the stage: what each is for, which of them touch, and the masks that rays and searches use.
/// The layer decides who meets whom; what then happens is decided by the tag (<see cref="GameTags"/>).
/// <para>
/// Placing a thing: ground and walls on <see cref="Default"/>, <see cref="Platform"/>, <see cref="Wall"/> or <see cref="Obstacle"/>,
/// and never a trigger there, because triggers stop rays and so would block sight, patrols and shots. Everything that only notices the
/// hero goes on <see cref="Zone"/> or <see cref="HeroZone"/>, everything that a blade strikes sparks from on <see cref="Trap"/>.
/// A layer belongs to one entity, not to its children: give each collider's entity its own.
/// </para>
/// </summary>
public static class GameLayers
{
    // ---- ground: solid, blocks sight, shots and patrols ----

    /// <summary>Plain ground, and whatever was given no other layer. Solid colliders only.</summary>
    public const int Default = Layers.Default;
    /// <summary>Ground that moves, sinks or lets the hero through. Solid colliders only.</summary>
    public const int Platform = 11;
    /// <summary>Upright walls, the ones that cannot be gripped too. An entity apart from the floor. Solid colliders only.</summary>
    public const int Wall = 12;
    /// <summary>Push blocks, doors, gates and rocks in the way. Solid colliders only.</summary>
    public const int Obstacle = 14;

    // ---- the hero ----

    /// <summary>The hero's solid body, tagged "Player".</summary>
    public const int Player = 8;
    /// <summary>The hero's body while he dashes or is transformed: ground and zones hold him, enemies do not.</summary>
    public const int PlayerDash = 22;
    /// <summary>
    /// "check": triggers that stand for whoever can be hurt: the hero's, tagged "Soul", and those of his clones, tagged "PlayerClone".
    /// The hero's lies inside his solid body, so that a ray meets "Player" first; it stays on this layer while he dashes.
    /// </summary>
    public const int Check = 9;
    /// <summary>The trigger around the hero that gathers pickups.</summary>
    public const int Collector = 10;
    /// <summary>The solid bodies of clones and pets: they walk on the ground and stand in nobody's way.</summary>
    public const int Companion = 24;

    // ---- enemies ----

    /// <summary>"Pass-through enemy" ("xuyên"): bodies that can be struck. The hero and other enemies walk past them.</summary>
    public const int EnemyXuyen = 17;
    /// <summary>"Invulnerable enemy" ("vô địch"): the same body while nothing can hurt it.</summary>
    public const int EnemyVoDich = 19;
    /// <summary>Enemies in the middle of a leap: they land on the hero as on the ground.</summary>
    public const int EnemyLeap = 18;
    /// <summary>Enemies and parts of them that stand in the hero's way, such as iron shields and towers.</summary>
    public const int EnemySolid = 25;
    /// <summary>Triggers that hurt the hero and his clones: blades, breath, spikes from the ground.</summary>
    public const int EnemyHit = 26;
    /// <summary>What enemies throw and shoot.</summary>
    public const int EnemyShot = 27;

    // ---- the rest ----

    /// <summary>The arenas' big triggers, from one end of an area to the other.</summary>
    public const int Area = 20;
    /// <summary>Triggers that wait for the tag "Player", or for a falling trap: gates, checkpoints, hooks, doors, scripts.</summary>
    public const int Zone = 21;
    /// <summary>
    /// Zones that change the hero himself, told by their tags: water, wind, shrines, seats, talks, sprays of poison and fire. They meet his
    /// trigger "Soul" alone, so that each acts once, and goes on while a dash has switched his solid body off.
    /// </summary>
    public const int HeroZone = 15;
    /// <summary>Triggers that wait for a push block: pressure plates.</summary>
    public const int Plate = 16;
    /// <summary>Traps of wood and iron. Shots strike sparks from them.</summary>
    public const int Trap = 23;
    /// <summary>Jars, crates and crystals: they stand on the ground, break when struck, and do not stop the hero.</summary>
    public const int Prop = 13;
    /// <summary>Coins, orbs and scrolls: they fall to the ground and wait for the hero's collector.</summary>
    public const int Pickup = 28;
    /// <summary>What the hero, his clones and his pets throw.</summary>
    public const int PlayerShot = 29;
    /// <summary>Corpses, ragdolls and splinters: they fall to the ground and touch nothing else.</summary>
    public const int Debris = 30;

    // ---- masks ----

    /// <summary>What stops sight, patrols, dashes and slashes.</summary>
    public const int Ground = 1 << Default | 1 << Platform | 1 << Wall | 1 << Obstacle;
    /// <summary>Enemies that can be struck.</summary>
    public const int Enemies = 1 << EnemyXuyen | 1 << EnemySolid | 1 << EnemyLeap;
    /// <summary>The hero's solid body alone: for searches that ask for the tag "Player".</summary>
    public const int Hero = 1 << Player;
    /// <summary>The layers of searches that ask for the tags "Soul" and "PlayerClone".</summary>
    public const int HurtBoxes = 1 << Check;
    /// <summary>What the enemies' eyes and blades meet: the hero, his clones, and what hides them.</summary>
    public const int Sight = Hero | HurtBoxes | Ground;
    /// <summary>What the hero's shots can hit.</summary>
    public const int ShotTargets = Enemies | Ground | 1 << Prop | 1 << Trap;
    /// <summary>Hooks and other things that wait for the hero.</summary>
    public const int Zones = 1 << Zone;

    /// <summary>Who touches whom; pairs that are not here pass through each other. Valid for triggers, too.</summary>
    private static readonly (int Layer, int Others)[] Touching =
    [
        (Default, Ground),
        (Platform, Ground),
        (Wall, Ground),
        (Obstacle, Ground),
        (Player, Ground | 1 << EnemyLeap | 1 << EnemySolid | 1 << EnemyHit | 1 << EnemyShot | 1 << Zone | 1 << Trap | 1 << Area),
        (PlayerDash, Ground | 1 << Zone | 1 << Trap | 1 << Area),
        (Check, Enemies | 1 << EnemyHit | 1 << EnemyShot | 1 << HeroZone | 1 << Trap),
        (Collector, 1 << Pickup),
        (Companion, Ground),
        (EnemyXuyen, Ground | 1 << PlayerShot),
        (EnemyVoDich, Ground),
        (EnemyLeap, Ground | 1 << PlayerShot),
        (EnemySolid, Ground | 1 << PlayerShot),
        (EnemyShot, Ground),
        (Zone, 1 << Trap),
        (Plate, 1 << Obstacle),
        (Prop, Ground | 1 << Prop | 1 << PlayerShot),
        (Pickup, Ground),
        (PlayerShot, Ground | 1 << Trap),
        (Debris, Ground),
    ];

    /// <summary>Fills the engine's table of layers.</summary>
    public static void SetUp()
    {
        Layers.Name(Player, "Player");
        Layers.Name(Check, "check");
        Layers.Name(EnemyXuyen, "EnemyXuyen");
        Layers.Name(EnemyVoDich, "EnemyVoDich");

        for (var a = 0; a < Layers.Count; a++)
            for (var b = a; b < Layers.Count; b++)
                Layers.SetTouch(a, b, false);
        foreach (var (layer, others) in Touching)
            for (var other = 0; other < Layers.Count; other++)
                if ((others & 1 << other) != 0)
                    Layers.SetTouch(layer, other, true);
    }

#pragma warning disable CA2255 // every game that has this code needs the table, whoever starts it
    [ModuleInitializer]
    internal static void Register() => App.OnStart(SetUp);
#pragma warning restore CA2255
}
