using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>
/// Plays by itself, from wherever it starts to the next gate. It sees what a player sees (hero, ground, thorns, enemies, boards) and has
/// nothing but the keys and buttons.
/// </summary>
internal sealed partial class Pilot(Host host, PlayStyle style = PlayStyle.Well)
{
    /// <summary>Enemies nearer than this are fought.</summary>
    private const float ThrowReach = 11;
    /// <summary>Enemies nearer than this are let come.</summary>
    private const float GuardReach = 7;
    /// <summary>Enemies nearer than this are met with the blade.</summary>
    private const float BladeReach = 2.1f;
    private const float SameHeight = 1.8f;
    private const float OverHead = 1.2f;
    private const float OtherFloor = 3;
    /// <summary>Frames between two presses of a key.</summary>
    private const int Tapping = 8;
    /// <summary>Frames for which he walks away from a locked door with an enemy at his heels.</summary>
    private const int LeadingAway = 80;
    private const int BoardFrames = 200;
    /// <summary>Leaps for one scroll, before he lets it be.</summary>
    private const int MostTries = 6;
    /// <summary>Frames after which no lift will come.</summary>
    private const int ForOneLift = 800;

    /// <summary>What a player clicks on his way to a stage, and when a board asks him, in this order.</summary>
    private static readonly string[] Doors = ["ConsentYes", "TapToPlay", "Skip", "TurnPage", "LeaveGuide", "TakeRewards", "TakeTonight", "Close", "Play"];
    private static readonly string[] Answers =
    [
        "answer", "Next", "TapToContinue", "card 1", "Decline", "BuffButton", "LevelUpButtonHuongDan", "level up", "Resume", "CloseInstruction",
        "CloseButton", "TakeRewards", "go on",
    ];

    private readonly Dictionary<Keys, int> _taps = [];
    private readonly HashSet<Keys> _held = [];
    private readonly Dictionary<Entity, int> _tries = [];
    /// <summary>All that he has passed, and those before the last checkpoint: whoever falls goes the way from there again.</summary>
    private readonly HashSet<Waymark> _passed = [], _behind = [];
    private Vector3 _checkpoint;
    private Foothold? _landing;
    /// <summary>Whom he strikes, with what health and since when.</summary>
    private EnemyBase? _unhurt;
    private int _health, _unhurtSince;
    private int _atBoard, _waitsForLift;
    private int _frame, _leftGround, _stuckSince, _leadsAwayUntil, _way, _flight, _rush, _retreat, _leavesFromBelow;
    /// <summary>So often he can still leap in the air.</summary>
    private int _leapsLeft;
    private bool _dropsDown;
    private Vector2 _stuckAt;

    /// <summary>The gate is reached and its board is there.</summary>
    public static bool Done => Scene.Name == LastStoryScene.Name || MainEventsLog.Instance is { } stage && stage.FinishCavas.Active;

    /// <summary>No life is left, and a board asks what now.</summary>
    public static bool IsLost => MainEventsLog.Instance is { } stage && (stage.HoiSinhCanvas.Active || stage.GameOverCanvas.Active);

    /// <summary>It has unfolded, and told what was earned.</summary>
    public bool HasSeenTheBoard => _atBoard > BoardFrames;

    /// <summary>For whoever looks for what held him up.</summary>
    public static string Whereabouts => Scene.First<NinjaMovementScript>() is { } hero
        ? IsLost ? $"He lost his last life at {Locate((hero.isDieing ? hero.diePos : hero.Transform.Position).Flat())}."
            : $"He stands at {Locate(hero.Transform.Position.Flat())}{Hindrance()}."
        : $"He has come as far as the scene {Scene.Name}.";

    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;
    private static Vector2 Place => Hero.Transform.Position.Flat();
    /// <summary>He stands, sits or hangs, and leaves that with his first leap.</summary>
    private static bool IsHeld => Hero.IsGrounded || Hero.Sitting || Hero.Treoing;

    /// <summary>Called before each frame.</summary>
    public void Steer()
    {
        _frame++;
        LetTapsGo();
        var looks = _frame % 20 == 0;
        if (Done || IsLost)
        {
            _atBoard++;
            return;
        }
        if (MainEventsLog.Instance is not { } stage || Hero is null)
        {
            if (looks)
                ClickFirst(Doors);
            return;
        }
        Count(stage);
        if (IsBlind)
        {
            Hammer();
            return;
        }
        if (looks)
            ClickFirst(Answers);
        if (!stage.HasControl)
        {
            Walk(0);
            // A card may come in the midst of a leap: it still ends where he meant to land.
            if (Time.Scale > 0)
                _landing = null;
            return;
        }

        LookForHazards();
        if (LeapsOverPack() || Duel() || IsPassing() || IsInWhirl())
            return;
        if (MeetStings())
        {
            GetUnstuck();
            return;
        }
        LeapsFromShots();
        var waits = Fight() || Use(stage) || BreakThrough() || BurstsGourds() || StandsAbout();
        var perched = Hero.Sitting || Hero.Treoing;
        if ((Hero.IsGrounded || perched) && _frame - _leftGround > Tapping || Hero.Swimming)
            _landing = null;
        KeepsHisBearings();
        if (Rides(stage))
            return;
        MeetCeiling();
        if (_landing is { } landing)
            FlyTo(landing);
        else if (Hero.IsGrounded && !waits && Scroll() is { } scroll)
            LeapTo(scroll);
        else if (perched)
            Leap(Place.Y - Feet, _way != 0 ? _way : 1);
        else if (Hero.IsGrounded)
            Run(waits ? 0 : Way(stage));
        else
            FallOn();
        GetUnstuck();
    }

    /// <summary>He runs towards hounds and over them; in a hollow he stays down and lets them leap over him.</summary>
    private bool LeapsOverPack()
    {
        const float soon = 4;
        const float past = 4;
        foreach (var pack in Seen.All<Pack>())
        {
            var gap = pack.Way * (Place.X - pack.Front);
            if (!pack.Runs || gap is > soon or < -past)
                continue;
            if (Hero.IsGrounded && pack.LeapsOver(Place.X, Place.Y - Feet + BodyHeight))
            {
                Walk(0);
                return true;
            }
            if (Hero.IsGrounded || Hero.myRigid2D.Velocity.Y < 0)
                Tap(Keys.A);
            Walk(-pack.Way);
            return true;
        }
        return false;
    }

    // ---- errands ----

    /// <summary>Clay, boards and rocks bar the way until they are broken; true while he is at it.</summary>
    private bool BreakThrough()
    {
        const float near = 6;
        var ahead = new Vector2(Hero.PlayerLooksRight ? 1 : -1, 0);
        if (!Hero.IsGrounded || Physics.Ray(Place, ahead, near, GameLayers.Ground) is not { Found: true } hit)
            return false;
        var thing = hit.Entity!;
        var seal = thing.Get<HamLon>();
        if (seal is null && thing.Get<HamMo>() is null && thing.Get<HamMo2>() is null && thing.Get<DaCanDuong>() is null)
            return false;
        // Clay gives way only while its seal is green.
        if (seal is not { xanh: false })
            Tap(Keys.S);
        return true;
    }

    /// <summary>Levers, hooks and doors take the place of the attack; true while he is busy with one.</summary>
    private bool Use(MainEventsLog stage)
    {
        if (Hero.duing)
            return true;
        if (!stage.acting || IsLockedOut(stage))
            return false;
        Tap(Keys.S);
        return true;
    }

    private static bool IsLockedOut(MainEventsLog stage) => stage.acting && stage.key == 0 && stage.targetActive.Alive() is { } thing
        && (thing.Get<Door>() is { loaiKhoa: not Door.LockEnum.KoKhoa } || thing.Get<CuaKey>() is { loaiKhoa: CuaKey.LockEnum.CoKhoa });

    /// <summary>On to the right, but for a lever, and a key or a scroll that lies about, and for whoever keeps the arena shut.</summary>
    private int Way(MainEventsLog stage)
    {
        const float sight = 34;
        const float near = 24;
        const float step = 1;
        const float besides = 5;
        const float beside = 2;
        const float storey = 8;
        _dropsDown = false;
        foreach (var key in Seen.All<Game.Key>())
        {
            var reach = key.Transform.Position.Flat() - Place;
            if (stage.key > 0 || key.active || reach.Length() > sight)
                continue;
            // Whoever flew has left it in the air.
            if (MathF.Abs(reach.X) < step && reach.Y is > SameHeight and < DoubleJump)
                Tap(Keys.A);
            return Towards(key.Transform);
        }
        foreach (var lever in Seen.All<Lever>())
        {
            var gap = lever.Transform.Position.Flat() - Place;
            // One on another storey waits until he is there.
            if (!lever.Need<Collider>().Running || gap.Length() > near / 2 || MathF.Abs(gap.Y) > storey)
                continue;
            // One that his kick has missed answers only to who has left it, and comes back.
            return MathF.Abs(gap.X) > beside ? Towards(lever.Transform) : Hero.PlayerLooksRight ? 1 : -1;
        }
        foreach (var scroll in Seen.AllTagged(GameTags.Scroll))
        {
            var way = scroll.Transform.Position.Flat() - Place;
            if (MathF.Abs(way.Y) < step && MathF.Abs(way.X) < near && !Physics.Ray(Place, way, way.Length(), GameLayers.Ground).Found
                || LeapsFromNearby(scroll))
                return Towards(scroll.Transform);
        }
        // A beaten boss who has sat down opens the way to whoever hears him.
        foreach (var talk in Seen.All<AfterFight>(withInactive: true))
        {
            if (talk.bossDialogueCollider2D is { Running: true } seat && talk.bossAfterFight.Active)
                return Towards(seat.Transform);
        }
        if (Push() is { } push)
            return push;
        if (Witch() is { } witch)
            return Towards(witch.Transform);
        if (Nearest() is not { } enemy)
            return Marked() ?? Onward();
        // Before a lock his hand is not free to strike whoever follows him: he leads him away.
        if (IsLockedOut(stage) && stage.targetActive is { } door)
            (_leadsAwayUntil, _retreat) = (_frame + LeadingAway, -Towards(door.Transform));
        if (_frame < _leadsAwayUntil)
            return _retreat;
        if (_flight != 0)
            return _flight;
        if (_rush != 0)
            return _rush;
        // Somebody beyond the door is no reason to forget who keeps it shut.
        if (!enemy.isAreaMonster && Nearest(ofArena: true) is { } keeper)
            enemy = keeper;
        if (!enemy.isAreaMonster)
            return Marked() ?? Onward();
        // To someone below he falls from the next edge, instead of turning to and fro over a head.
        var down = enemy.Transform.Position.Flat() - Place;
        if (LeavesFromBelow(down.Y) is var aside and not 0)
            return aside;
        _dropsDown = down.Y < -SameHeight;
        return _dropsDown && MathF.Abs(down.X) < besides ? Hero.PlayerLooksRight ? 1 : -1 : Towards(enemy.Transform);

        static int Towards(Transform thing) => thing.Position.X < Place.X - 0.5f ? -1 : 1;
    }

    /// <summary>He has dashed through a woven floor, and somebody still stands on it: on to its end, and up there.</summary>
    private int LeavesFromBelow(float above)
    {
        if (above < SameHeight)
            _leavesFromBelow = 0;
        else if (_leavesFromBelow == 0 && Physics.Ray(Place, Vector2.UnitY, above, GameLayers.Ground) is { Found: true } roof && roof.Entity!.Get<LonQua>() is not null)
            _leavesFromBelow = Hero.PlayerLooksRight ? 1 : -1;
        return _leavesFromBelow;
    }

    /// <summary>Where the stage does not lead to the right: to the next waymark that he has not passed.</summary>
    private int? Marked()
    {
        const float near = 2;
        const float besides = 14;
        const float shortcut = 6;
        const int lost = 3000;
        if (_checkpoint != Hero.ActiveCheckpoint)
        {
            _checkpoint = Hero.ActiveCheckpoint;
            _behind.UnionWith(_passed);
        }
        // Nothing at all for a minute: he has fallen back to where he was, and goes the way again.
        if (_quiet > 0 && _quiet % lost == 0)
            _passed.IntersectWith(_behind);
        var marks = Seen.All<Waymark>();
        for (var i = 0; i < marks.Length; i++)
        {
            var mark = marks[i];
            var way = mark.Transform.Position.Flat() - Place;
            // Who stands at the next one, only a leap away, has come there past this one.
            var isThere = way.LengthSquared() < near * near
                || way.LengthSquared() < shortcut * shortcut && i + 1 < marks.Length && Vector2.Distance(marks[i + 1].Transform.Position.Flat(), Place) < near;
            if (isThere && _passed.Add(mark))
                _waitsForLift = 0;
            if (_passed.Contains(mark))
                continue;
            _dropsDown = way.Y < -SameHeight && MathF.Abs(way.X) < besides;
            // Straight above him: a lift takes him there. If none comes, he has fallen off, and goes the way again.
            if (way.Y <= SameHeight || MathF.Abs(way.X) >= near / 2)
                return way.X < 0 ? -1 : 1;
            if (++_waitsForLift % ForOneLift == 0)
                _passed.IntersectWith(_behind);
            return 0;
        }
        return null;
    }

    /// <summary>Where to stand for a scroll, or a key that fell on a plank, that he can reach with one leap from here.</summary>
    private Foothold? Scroll()
    {
        foreach (var scroll in Seen.AllTagged(GameTags.Scroll))
        {
            if (LeapFor(scroll) is { } ground)
                return ground;
        }
        foreach (var key in Seen.All<Game.Key>())
        {
            if (!key.active && key.Transform.Position.Y > Place.Y + SameHeight && LeapFor(key.Entity) is { } ground)
                return ground;
        }
        return null;
    }

    private Foothold? LeapFor(Entity thing)
    {
        var place = thing.Transform.Position.Flat();
        if (!IsWorthTrying(thing) || Floor(place.X, place.Y) is not { } ground || !IsOneLeapAway(ground.Point, Place.X, Place.Y - Feet))
            return null;
        _tries[thing] = _tries.GetValueOrDefault(thing) + 1;
        return Foothold.At(ground.Entity!, ground.Point);
    }

    private bool IsWorthTrying(Entity scroll) => _tries.GetValueOrDefault(scroll) < MostTries;

    /// <summary>Back over even ground to where one leap would do: an enemy may have driven him past that place.</summary>
    private bool LeapsFromNearby(Entity scroll)
    {
        const float farthest = 14;
        const float step = 1;
        const float even = 0.4f;
        var place = scroll.Transform.Position.Flat();
        var feet = Place.Y - Feet;
        if (Vector2.Distance(place, Place) > farthest || !IsWorthTrying(scroll) || Floor(place.X, place.Y) is not { } ground)
            return false;
        var way = MathF.Sign(place.X - Place.X);
        for (var x = Place.X; FloorAt(x, feet + 1) is { } floor && MathF.Abs(floor - feet) < even && (place.X - x) * way > 0; x += way * step)
            if (IsOneLeapAway(ground.Point, x, feet))
                return true;
        return false;
    }

    // ---- boards ----

    private void ClickFirst(string[] names)
    {
        foreach (var name in names)
        {
            var button = Array.Find(Seen.All<Button>(), button => button.Name == name && button.Answers);
            if (button is null)
                continue;
            if (CanBeHit(button))
                host.Click(name);
            return;
        }
    }

    /// <summary>A sheet that has only begun to open is too low, and for a moment after each step of the tour the whole menu is covered.</summary>
    private static bool CanBeHit(Button button) =>
        (button.GetUp<PaperPanel>() is not { } sheet || sheet.Transform.Scale.Y > 0.9f) && !Array.Exists(Seen.All<TutorialManager>(), tour => tour.pause.Active);

    // ---- fights ----

    /// <summary>Strikes at the nearest enemy ahead; true while it is better to wait for it.</summary>
    private bool Fight()
    {
        var enemy = Nearest();
        _rush = 0;
        _flight = Nearest(crowned: true) is { } deadly && MathF.Abs(deadly.Transform.Position.Y - Place.Y) < OtherFloor && !IsStepLower(deadly)
            ? Flight(deadly.Transform.Position.X - Place.X) : 0;
        if (_flight != 0 || enemy is null || IsLockedOut(MainEventsLog.Instance))
            return false;
        var way = enemy.Transform.Position.Flat() - Place;
        // Through a sheet nothing flies.
        if (MathF.Abs(way.X) > ThrowReach || BlindHangs(MathF.Sign(way.X), MathF.Abs(way.X)))
            return false;
        if (MathF.Abs(way.Y) > SameHeight)
        {
            // Whoever flies above him is met in a jump.
            if (enemy is (EnemyFlying or Enemy_SpamDan) && way.Y is > 0 and < DoubleJump && MathF.Abs(way.X) < GuardReach && Hero.IsGrounded)
                Tap(Keys.A);
            return false;
        }
        // Where a throw holds him up he would hang over somebody for good: only one that can hit is worth it.
        if (Hero.StopFallingWhenFiInTheAir && !Hero.IsGrounded && (way.Y < -OverHead || way.X > 0 != Hero.PlayerLooksRight))
            return false;
        if (GetsBehind(enemy, way.X))
            return false;
        // Whoever stands within him is struck either way, and he would only tread on the spot.
        if (Hero.IsGrounded && way.X > 0 != Hero.PlayerLooksRight && MathF.Abs(way.X) > HalfBody)
            Walk(MathF.Sign(way.X));
        else if (IsWorthARush(enemy, way.X))
            _rush = MathF.Sign(way.X);
        else
            Tap(Keys.S);
        return _rush == 0 && MathF.Abs(way.X) < GuardReach;
    }

    /// <summary>Whom nothing hurts from the front has a back: over his head, and round.</summary>
    private bool GetsBehind(EnemyBase enemy, float across)
    {
        const int blows = 75;
        const float near = 3;
        // What he strikes the other way proves nothing.
        if (enemy != _unhurt || enemy.currentHealth < _health || MathF.Abs(across) > GuardReach || across > 0 != Hero.PlayerLooksRight)
            (_unhurt, _health, _unhurtSince) = (enemy, enemy.currentHealth, _frame);
        if (_frame - _unhurtSince < blows || !Hero.IsGrounded || MathF.Abs(across) > near || Hero.myRigid2D.Velocity.X * across < -1)
            return false;
        _unhurtSince = _frame;
        (_passes, _leftGround) = (MathF.Sign(across), _frame);
        Tap(Keys.A);
        return true;
    }

    /// <summary>
    /// The blade takes a small one's breath away, so he goes to meet it, if there is ground to run on. What bursts or is deadly is struck from afar.
    /// </summary>
    private static bool IsWorthARush(EnemyBase enemy, float across) => enemy is EnemyGround { isHeavy: false } and not Enemy_DemonDog { isDogBoss: true }
        && (!enemy.isCrown || IsStepLower(enemy)) && Hero.IsGrounded
        && MathF.Abs(across) is > BladeReach and < GuardReach && FloorAt(Place.X + MathF.Sign(across), Place.Y) is not null;

    /// <summary>His stars fly over that head: only the blade reaches it.</summary>
    private static bool IsStepLower(EnemyBase enemy) => enemy.Transform.Position.Y - Place.Y is > -SameHeight and < -0.5f;

    /// <summary>One blow of a crowned enemy is deadly: he keeps his distance, and with a wall behind him he dashes through. 0 when he is safe.</summary>
    private int Flight(float across)
    {
        const float deadly = 5;
        const float safe = 8;
        const float cornered = 2;
        if (MathF.Abs(across) > (_flight == 0 ? deadly : safe))
            return 0;
        var way = _flight == 0 ? -MathF.Sign(across) : _flight;
        if (Sight(Place.Y, way) < cornered)
            way = -way;
        if (across * way > 0 && Hero.PlayerLooksRight == way > 0)
            Tap(Keys.D);
        return way;
    }

    private static EnemyBase? Nearest(bool crowned = false, bool ofArena = false)
    {
        const float arena = 31;
        EnemyBase? nearest = null;
        foreach (var enemy in Seen.All<EnemyBase>())
        {
            if (enemy.isAlreadyDie || enemy.currentHealth <= 0 || crowned && !enemy.isCrown || ofArena && !enemy.isAreaMonster || IsCovered(enemy))
                continue;
            // With a key in hand one may leave a fight before its end: then it lies behind him.
            if (enemy.isAreaMonster && Place.X - enemy.Transform.Position.X > arena)
                continue;
            if (nearest is null || Distance(enemy) < Distance(nearest))
                nearest = enemy;
        }
        return nearest;

        static float Distance(EnemyBase enemy) => Vector2.DistanceSquared(enemy.Transform.Position.Flat(), Place);
    }

    // ---- keys ----

    private void Walk(int way)
    {
        Hold(Keys.Right, way > 0);
        Hold(Keys.Left, way < 0);
    }

    private void Hold(Keys key, bool held)
    {
        if (held && _held.Add(key))
            host.Press(key);
        else if (!held && _held.Remove(key))
            host.Release(key);
    }

    /// <summary>True when the key went down: it takes a moment until it can be pressed again.</summary>
    private bool Tap(Keys key)
    {
        // A second dash would take him back to where the first began.
        if (_taps.TryGetValue(key, out var last) && _frame - last < Tapping || key == Keys.D && Hero.timeToDash > Time.Now && Hero.CoTheQuayVeBong())
            return false;
        _taps[key] = _frame;
        host.Press(key);
        return true;
    }

    private void LetTapsGo()
    {
        foreach (var (key, pressed) in _taps)
        {
            if (_frame - pressed == 2)
                host.Release(key);
        }
    }
}
