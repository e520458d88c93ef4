namespace Duskfable.Game;

/// <summary>
/// The tags by which the hero, his weapons and the enemies tell what they have met. Each collider's entity carries its own.
/// "Solid" and "trigger" say which kind of collider belongs to it, with its usual layer.
/// </summary>
public static class GameTags
{
    // ---- the hero ----

    /// <summary>The hero's root and his solid body (Player). It comes first in the scene, so that a search by tag finds the root.</summary>
    public const string Player = "Player";
    /// <summary>The hero's trigger that searches look for (check). A pickup with this tag is an extra life.</summary>
    public const string Soul = "Soul";
    /// <summary>A clone's trigger (check); the clone component is on the same entity or its parent.</summary>
    public const string PlayerClone = "PlayerClone";

    // ---- enemies, struck by shots and blades ----

    /// <summary>A living enemy (EnemyXuyen).</summary>
    public const string Enemy = "Enemy";
    /// <summary>Some enemies' blades and fists.</summary>
    public const string EnemyMelee = "EnemyMelee";
    /// <summary>An enemy behind its shield ("bảo vệ").</summary>
    public const string EnemyBV = "EnemyBV";
    /// <summary>Soldiers and skeletons of bone ("xương").</summary>
    public const string LinhXuong = "LinhXuong";
    /// <summary>The body of a dead enemy ("thịt", flesh).</summary>
    public const string Thit = "Thit";
    /// <summary>A weapon in an enemy's hand: sparks.</summary>
    public const string EnemyVuKhi = "EnemyVuKhi";
    /// <summary>An iron shield (EnemySolid): wood chips, and no grip.</summary>
    public const string KhienSat = "KhienSat";
    /// <summary>A tower that summons enemies.</summary>
    public const string SummonTower = "SummonTower";
    /// <summary>A crystal ("thạch anh").</summary>
    public const string ThachAnh = "ThachAnh";

    // ---- ground and props, solid ----

    /// <summary>A wall too smooth to grip ("tường rêu", mossy wall; Wall).</summary>
    public const string TuongReu = "TuongReu";
    /// <summary>A push block (Obstacle).</summary>
    public const string PL = "PL";
    /// <summary>A wall that is an entity apart from the floor (Wall).</summary>
    public const string Wall = "Wall";
    /// <summary>A rock that bars the way until it is slashed ("đá cản đường"; Obstacle).</summary>
    public const string DaCanDuong = "DaCanDuong";
    /// <summary>A wooden crate ("thùng gỗ"; Prop).</summary>
    public const string ThungGo = "ThungGo";
    /// <summary>A jar ("sứ", porcelain; Prop).</summary>
    public const string Su = "Su";
    public const string Wood = "Wood";
    public const string Metal = "Metal";

    // ---- what hurts ----

    /// <summary>Hurts on every touch, solid or trigger (Trap).</summary>
    public const string Trap = "Trap";
    /// <summary>The same to a shot; the hero takes no harm from it (Trap).</summary>
    public const string Trap2 = "Trap2";
    /// <summary>A trap that only strikes sparks from a protected hero, and spares a dashing or transformed one (Trap).</summary>
    public const string TrapTranhBv = "TrapTranhBv";
    /// <summary>A spray of poison ("độc"; trigger, HeroZone).</summary>
    public const string TrapDoc = "TrapDoc";
    /// <summary>Flames ("lửa"; trigger, HeroZone).</summary>
    public const string TrapLua = "TrapLua";
    /// <summary>Lightning ("sét"; trigger, HeroZone).</summary>
    public const string TrapSet = "TrapSet";
    /// <summary>A bee ("ong").</summary>
    public const string Ong = "Ong";
    /// <summary>Slows the hero down without taking health (trigger, HeroZone).</summary>
    public const string Hurt = "Hurt";
    /// <summary>Below the stage: whoever falls in is lost (trigger, Zone).</summary>
    public const string KillZone = "KillZone";

    // ---- zones that change the hero, triggers on HeroZone ----

    public const string Wind = "Wind";
    public const string Water = "Water";
    /// <summary>A shrine ("miếu"): the hero prays.</summary>
    public const string Mieu = "Mieu";
    /// <summary>A warm place ("hơi ấm"): its fire is heard.</summary>
    public const string HoiAm = "HoiAm";
    /// <summary>The water's edge, where a swimmer may jump.</summary>
    public const string JumpAble = "JumpAble";
    public const string SitAble = "SitAble";
    /// <summary>A place to hang from ("treo").</summary>
    public const string TreoAble = "TreoAble";
    /// <summary>A talk that holds the hero once.</summary>
    public const string NhucBoDoan = "NhucBoDoan";
    /// <summary>Holds the camera's framing.</summary>
    public const string FixC = "FixC";

    // ---- hooks, triggers on Zone ----

    /// <summary>A hook for a rope ("móc dây").</summary>
    public const string MocDay = "MocDay";
    /// <summary>A hook that flies with the hero when he slashes it ("móc bay").</summary>
    public const string MocBay = "MocBay";

    // ---- pickups, on Pickup ----

    /// <summary>A small coin.</summary>
    public const string Money = "Money";
    /// <summary>A big coin ("tiền to").</summary>
    public const string TienTo = "TienTo";
    /// <summary>A gem ("đá màu").</summary>
    public const string DM = "DM";
    public const string Scroll = "Scroll";
    public const string Key = "Key";
    /// <summary>A protection ("bảo vệ").</summary>
    public const string BV = "BV";
    /// <summary>An ability orb.</summary>
    public const string CucSpin = "CucSpin";
    /// <summary>A health orb ("máu", blood).</summary>
    public const string CucMau = "CucMau";

    // ---- found by their tag ----

    /// <summary>The stage controller's entity.</summary>
    public const string MainEventLog = "MainEventLog";
    /// <summary>The root of a level segment.</summary>
    public const string LevelRoot = "LevelRoot";
}
