namespace Duskfable.Content;

/// <summary>
/// Builds bosses, and what they call. Their root stands a unit above the ground, not half way up: from there the bosses' numbers count, and
/// only so near the ground do they find the arena's border.
/// </summary>
internal static class BossKit
{
    public const float Root = 1;
    private const float Ground = -Root;
    private const float SinkSeconds = 0.2f;
    private const float BurstSeconds = 0.3f;
    /// <summary>A usual blow is announced so long; the heavier one is, the longer.</summary>
    private const float WarnSeconds = 0.6f;

    private static readonly Clip Gathers =
        new("gathers", 1, ClipTrack.Resize("picture", new(0, new Vector2(1.7f)), new(1, new Vector2(0.8f), Ease.In))) { Loop = true };

    /// <summary>The moments of a boss's movements bear the names of the relay's operations.</summary>
    private static readonly string[] Cues =
    [
        "Attack", "SpecialAttack", "Dash", "DashSmall", "ChoJump", "EnableCollider", "DisableCollider", "SwapCollider", "SwapBackCollider", "SetBatTu",
        "BatAudio", "SetLookTarget", "SetEnemyTargetPos", "FireBullet", "SummonChong", "SummonChongX5", "SummonDanBell", "CeberusSetLua",
        "CeberusGoiLua", "NgaNgua", "NgaNguaSau", "BatRa", "LenKhien", "SetSkillTuActive", "SkillTuDash", "AttackOneShotDie", "RungNhe", "RungManh", "RungSieuNhe",
    ];

    /// <summary>The movements of all bosses; a skill is a trigger with a clip of the same name.</summary>
    public static AnimatorController Moves(string name, params ReadOnlySpan<string> skills)
    {
        var moves = new AnimatorController(name)
            .Final("Die", "death").Once("Appear", "appear")
            .Hold("KnockSau", "knocked").Hold("KnockTruoc", "thrown").Once("BatRa", "rise")
            .Hold("ChargeSkillChung", "charge").Once("Execute", "release")
            .Loop("daze", "Stunning").Loop("daze", "Matting");
        foreach (var skill in skills)
            moves.Once(skill, skill);
        foreach (var cue in Cues)
            moves.On(cue, cue);
        return moves.On("Step", nameof(Weight.Step)).On("Land", nameof(Weight.Land)).Loop("idle", "isAttack").Loop("idle", "Idle").Loop("run", "Follow").Loop("walk");
    }

    /// <summary>His body and his figure.</summary>
    public static Entity Build<T>(T boss, string figure, AnimatorController moves, float width, float height) where T : ArenaBoss
    {
        boss.isBoss = boss.isSuperBoss = boss.isEnemyWaitUpdate = true;
        boss.watchDistance = boss.distanceCheck = 60;
        boss.speed = 2;
        boss.speedCharge = 4;
        // He lands, rises and threatens.
        if (boss.entranceSeconds == 0)
            boss.entranceSeconds = 3.4f;
        boss.patrolRank = 6;
        boss.hardMofeLife = boss is LegacyBoss ? 60 : 40;
        boss.pauseWhenWeak = 0.6f;
        boss.mustBeFaced = true;
        boss.audioClipAppear = AudioClip.Takes("ogre-appear");
        boss.audioClipAttack = AudioClip.Takes("ogre-attack");
        boss.audioClipGetHit = AudioClip.Takes("beast-hurt");
        boss.audioClipDie = AudioClip.Takes("ogre-death");

        // Bosses are taller than the planks of their arenas hang: they walk past them, or nobody up there or behind them could be reached.
        var body = new BoxCollider
        {
            Size = new Vector2(width, height), Offset = new Vector2(0, height / 2 + Ground), Friction = 1, PassedLayers = 1 << GameLayers.Platform,
        };
        var root = new Entity(figure) { Tag = GameTags.Enemy, Layer = GameLayers.EnemyXuyen }
            .With(body, boss, new Body { FreezeRotation = true, Mass = 40, GravityFactor = 4 });
        var puppet = new Puppet(figure) { Order = WorldOrder.Enemies };
        boss.renderer = puppet;
        boss.animator = new Animator(moves);
        // The hero's parry reaches only what has a collider.
        var parried = new BoxCollider { Size = body.Size, Offset = new Vector2(0, height / 2), Trigger = true };
        boss.MySpriteOBJ = new Entity("figure") { Layer = GameLayers.Zone, Transform = { LocalPosition = new Vector3(0, Ground, 0) } }
            .With(puppet, boss.animator, new EnemyBossEvent { boss = boss }, new Weight(), parried, new Release());
        root.Feeling(boss, puppet).Holding(boss.MySpriteOBJ);

        boss.startPoint = boss.particleHolderXuong = boss.particleHolderThuong = Point(root, 0, 0);
        boss.attackPoint = boss.Ahead(0.5f, 1);
        // What sticks in his head goes where it goes; he keeps that head.
        var head = boss.Ahead(0, height).Entity.With(new PuppetLimb());
        boss.neck = Point(head, 0, 0);
        boss.crownPoint = boss.BieuCam = Point(root, 0, height);
        boss.yOffSetHudHP = height;
        boss.skillTuObjects = Charge(boss, width, height);
        return root.Holding(boss.skillTuObjects);
    }

    /// <summary>Light that is drawn in round him, and what feeds his charge: a lantern, which breaks it when it is struck down.</summary>
    private static Entity Charge(ArenaBoss boss, float width, float height)
    {
        const float reach = 1.2f;
        var shape = new BoxCollider { Size = new Vector2(reach, 2) };
        var lantern = new Entity("lantern") { Tag = GameTags.Enemy, Layer = GameLayers.EnemyXuyen };
        var trigger = new DamageTrigger
        {
            boxCollier2D = shape, animator = new Animator(), healthBase = 60, speed = 0, speedCharge = 0, startPoint = lantern.Transform,
            particleHolderXuong = lantern.Transform, particleHolderThuong = lantern.Transform, isNotEXP = true, feelsBlades = true,
        };
        lantern.With(shape, trigger.animator, trigger).Holding(Picture("charge-knot"));
        var breaks = ThingKit.Sound("boss-charge-break");
        trigger.OnTriggeredBreak.Add(_ => breaks.Play());
        boss.animator.Entity.With(breaks);

        var light = Picture("charge-gather", WorldOrder.Enemies - 1).With(new AutoRotator { RotationSpeed = -90 });
        light.Transform.LocalPosition = new Vector3(0, height / 2 + Ground, 0);
        // The lantern hangs beside him, within a throw's height.
        return new Entity("charge").Hidden().With(new Animator { Clips = [Gathers], DefaultClip = Gathers.Name }, new AudioSource { Clip = AudioClip.Get("boss-charge"), PlayOnStart = true })
            .Holding(ThingKit.Place("feeds", -width / 2 - reach, 1).With(new DamageTriggerManager()).Holding(lantern), light);
    }

    private static Transform Point(Entity root, float x, float y)
    {
        var point = ThingKit.Place("point", x, y);
        root.Holding(point);
        return point.Transform;
    }

    /// <summary>Gives him a voice by the name of its sounds.</summary>
    public static BossVoice LetSpeak(this ArenaBoss boss, string name)
    {
        // He introduces himself with his first skill.
        boss.audioClipAppear = [];
        boss.voice = new BossVoice
        {
            ClipXuatHien = AudioClip.Takes($"{name}-appear"), ClipAtt = AudioClip.Takes($"{name}-attack"), dieClip = AudioClip.Takes($"{name}-death"),
        };
        boss.animator.Entity.With(boss.voice.audioSourceVoice, boss.voice.audioSource);
        return boss.voice;
    }

    /// <summary>
    /// Besides his voice, the figure that sits down in his place when he has lost. It steps out of the scene's way until then. What he says
    /// stands among the quests' talks.
    /// </summary>
    public static void LetTalk(this ArenaBoss boss, string figure, string voice, int talk, string actor, float seatedHeight = 3.6f)
    {
        boss.LetSpeak(voice);
        var moves = new AnimatorController("after the fight").Hold("Talk", "talk").Loop("after");
        var seat = new Entity("figure") { Transform = { LocalPosition = new Vector3(0, Ground, 0) } }
            .With(new Puppet(figure) { Order = WorldOrder.Behind + 1 }, new Animator(moves));
        var reach = ThingKit.Reach(5, 4);
        reach.Running = false;
        seat.Holding(new Entity("farewell") { Layer = GameLayers.Zone }.With(reach, new QuestNPC { QId = talk, actorId = actor, triggerCooldown = 3 }, new Farewell()));
        boss.Entity.With(new AfterFight
        {
            bossAfterFight = new Entity("after the fight") { Active = false }.Holding(seat), bossAvaAfterFightTransform = seat.Transform,
            bossDialogueCollider2D = reach, seatedHeight = seatedHeight,
        });
    }

    // ---- warnings ----

    /// <summary>
    /// Marks a blow of the body while his movement winds up to it, from <paramref name="x"/> ahead of his feet on. A way is as long as he
    /// lunges and reaches together, and leads back when that is negative; other pictures have their own size. Without
    /// <paramref name="strike"/> each strike of the clip is marked. Of one who leaps it shows where he will land, of one who lunges before he
    /// strikes, at this speed and for so long, where that brings him.
    /// </summary>
    /// <returns>The mark, which can be turned.</returns>
    public static Transform Warn(
        this ArenaBoss boss, string clip, string picture, float x, float y, float length = 0, string moment = "Attack", int strike = -1, bool leaps = false,
        (float Speed, float Seconds) lunge = default, float seconds = WarnSeconds)
    {
        var mark = Picture($"warnings/{picture}", WorldOrder.Enemies - 1);
        if (length != 0)
            mark.Need<SpriteRenderer>().Lengthen(MathF.Abs(length));
        if (length < 0)
            mark.Transform.LocalAngles = new Vector3(0, 180, 0);
        var omen = new BlowOmen
        {
            picture = mark.Transform, boss = boss, animator = boss.animator, clip = clip, moment = moment, strike = strike, lunge = lunge, seconds = seconds,
            leaps = leaps || lunge != default,
        };
        var place = ThingKit.Place("omen", x, y).With(omen).Holding(mark);
        boss.animator.Entity.Holding(place);
        return place.Transform;
    }

    /// <summary>Marks a shot from the hand that aims it, so many degrees beside where that points.</summary>
    public static void WarnShot(this ArenaBoss boss, Entity hand, string clip, string picture, float way, float beside = 0, int strike = -1)
    {
        var line = boss.Warn(clip, picture, 0, 0, way, strike: strike);
        line.LocalAngles = new Vector3(0, 0, beside);
        hand.Holding(line.Entity.With(new ShotLine()));
    }

    /// <summary>Marks the way back of one who runs to and fro, for as long as he turns.</summary>
    public static void WarnWayBack(this ArenaBoss boss, string picture, float y, float length, float seconds)
    {
        var mark = Omen(picture, seconds);
        mark.Child(0).Need<SpriteRenderer>().Lengthen(length);
        mark.Transform.LocalPosition = new Vector3(0, y, 0);
        boss.wayBack = mark.Hidden();
        boss.animator.Entity.Holding(mark);
    }

    /// <summary>
    /// A blow over his head, which comes with a movement and needs no call from it: but only when somebody hangs there as he winds up.
    /// </summary>
    public static void StrikesAbove(
        this ArenaBoss boss, string clip, string picture, string moment = "Attack", int strike = -1, float force = 1, float turned = 0)
    {
        const float across = 4.2f;
        const float markAcross = 6.25f;
        const float overHead = 1.2f;
        var y = boss.yOffSetHudHP + overHead;
        var look = Picture(picture);
        var sprite = look.Need<SpriteRenderer>().Sprite!;
        var size = across / Math.Max(sprite.Size.X, sprite.Size.Y);
        look.Transform.Scale = new Vector3(size);
        look.Transform.LocalPosition = ((sprite.Pivot - new Vector2(0.5f)) * sprite.Size * size).Deep();
        var box = boss.HitBox(0, y, new CircleCollider { Radius = across / 2 }, BurstSeconds);
        (box.force, box.isNgaNgua) = (force, true);
        box.Entity.Holding(look).Transform.LocalAngles = new Vector3(0, 0, turned);
        // The same circle as that of a bomb.
        var mark = boss.Warn(clip, "bomb", 0, y, moment: moment, strike: strike);
        mark.Scale = new Vector3(across / markAcross);
        var omen = mark.Entity.Need<BlowOmen>();
        (omen.blow, omen.isAbove) = (box.Entity, true);
    }

    /// <summary>
    /// Gives what hurts its weight, as a share of its owner's other blows. None may take more than 40 % of what the steady hero has there, and
    /// what strikes together counts together: "benchmarks bosses" tells.
    /// </summary>
    public static Entity Weighing(this Entity thing, float force)
    {
        foreach (var box in thing.GetAllDown<EnemyColliderDamage>(withInactive: true))
            box.force = force;
        return thing;
    }

    /// <summary>A mark of a way is as long as that way.</summary>
    public static void Lengthen(this SpriteRenderer mark, float length) => mark.Size = mark.Sprite!.Size with { X = length };

    /// <summary>The dark hole with a hot edge that stands where something will come up or down.</summary>
    public static Entity Omen(string name, float seconds, bool onGround = false)
    {
        var picture = Picture($"warnings/{name}", WorldOrder.EnemyShots - 1);
        return new Entity("omen").With(new Omen { picture = picture.Transform, seconds = seconds, onGround = onGround }).Holding(picture);
    }

    /// <summary>Hangs what he calls at his feet: it comes up from the height at which its template is.</summary>
    public static Entity AtFeet(Entity root, Entity template)
    {
        template.Active = false;
        template.Transform.LocalPosition = new Vector3(0, Ground, 0);
        root.Holding(template);
        return template;
    }

    // ---- blades ----

    /// <summary>A blow that is seen and hurts for a moment, when he switches it on; its picture's turning point is <paramref name="x"/> ahead.</summary>
    public static Entity Blade(this ArenaBoss boss, string picture, float x, float y, float width, float height, float seconds = 0.3f, float ahead = 0)
    {
        var box = boss.HitBox(x, y, width, height, seconds);
        // However long it turns, it is one blow.
        box.attackTime = Math.Max(box.attackTime, seconds);
        box.Need<BoxCollider>().Offset = new Vector2(ahead, 0);
        return box.Entity.Holding(Picture(picture));
    }

    /// <summary>The trace of a cut; what hurts is the cut itself.</summary>
    public static Entity Trace(this EnemyBase boss, string picture, float x, float y, float turned = 0)
    {
        var trace = boss.TraceWay(picture, (0, 0, 1));
        (trace.Transform.LocalPosition, trace.Transform.LocalAngles) = (new Vector3(x, y, 0), new Vector3(0, 0, turned));
        return trace;
    }

    /// <summary>The same of a cut that strikes farther than his weapon reaches: it is seen as far as it does.</summary>
    public static Entity TraceWay(this EnemyBase boss, string picture, params ReadOnlySpan<(float X, float Y, float Size)> places)
    {
        var trace = ThingKit.Place("trace").Hidden().With(new EnemyColliderDamage { activeFalseTime = 0.2f });
        foreach (var (x, y, size) in places)
        {
            var part = Picture(picture);
            (part.Transform.LocalPosition, part.Transform.Scale) = (new Vector3(x, y, 0), new Vector3(size));
            trace.Holding(part);
        }
        boss.animator.Entity.Holding(trace);
        return trace;
    }

    // ---- what they call ----

    public static Entity Picture(string name, int order = WorldOrder.EnemyShots) =>
        new Entity("picture").With(new SpriteRenderer { Sprite = Assets.Get<Sprite>($"bosses/{name}"), Order = order });

    /// <summary>
    /// It is announced where it stands, shoots up, hurts for a while, and sinks back. What strikes forward hurts so far ahead of itself;
    /// what is drawn round its middle is lifted onto the ground.
    /// </summary>
    public static Entity Rising(string name, float width, float height, string sound, float warned = 0.6f, float stays = 0.5f, float ahead = 0, float lift = 0)
    {
        var picture = Picture(name);
        var source = new AudioSource { Clip = AudioClip.Get(sound) };
        var box = new EnemyColliderDamage
        {
            // However long it stands, it is one blow.
            attackTime = Math.Max(EnemyKit.BetweenHits, stays),
            delay = warned, disableTime = warned + stays, activeFalseTime = warned + stays + 2 * SinkSeconds, isPooling = true, rungDatTime = warned,
        };
        return new Entity(name) { Layer = GameLayers.EnemyHit }
            .With(box, new BoxCollider { Size = new Vector2(width, height), Offset = new Vector2(ahead, height / 2), Trigger = true })
            .Holding(ThingKit.Place("rising", 0, lift)
                .With(new Sprout { picture = picture.Transform, waitSeconds = warned, riseSeconds = 0.08f, staySeconds = stays, sinkSeconds = SinkSeconds },
                    source, new LateSound { source = source, delay = warned }).Holding(picture), Omen(name, warned));
    }

    /// <summary>Some call their things from below the ground, some from above it: it stands so much higher than where it is called.</summary>
    public static Entity Lifted(this Entity rising, float by)
    {
        var box = rising.Need<EnemyColliderDamage>();
        var place = new Entity(rising.Name).With(new AutoPooling { ExistTime = box.activeFalseTime }).Holding(rising);
        box.activeFalseTime = 0;
        rising.Transform.LocalPosition = new Vector3(0, by, 0);
        return place;
    }

    /// <summary>Stones out of the ground; they only look dangerous. Some are called from so far below it.</summary>
    public static Entity Stones(int count, float deep = 0) => new Entity("rubble").With(new AutoPooling { ExistTime = 1.5f })
        .Holding(ThingKit.Place("stones", 0, deep).With(EffectPrefabs.Burst(ParticleLooks.Stones, count)));

    /// <summary>Runs straight ahead, for a while; its middle is so high over where it is called.</summary>
    public static Entity Running(string name, float speed, float seconds, float width, float height, float middle, float scale = 1)
    {
        var picture = Picture(name);
        picture.Transform.LocalPosition = new Vector3(0, middle, 0);
        picture.Transform.Scale = new Vector3(scale);
        return new Entity(name) { Layer = GameLayers.EnemyHit }
            .With(new DanBell { isBayNgang = true, isAttack = false, speed = speed },
                new EnemyColliderDamage { attackTime = EnemyKit.BetweenHits, activeFalseTime = seconds, isPooling = true },
                new BoxCollider { Size = new Vector2(width, height), Offset = new Vector2(0, middle), Trigger = true })
            .Holding(picture);
    }

    /// <summary>Flies in a line, and sticks with its point.</summary>
    public static Entity Shot(SpamDanMuiTen shot, string picture, float point)
    {
        var entity = new Entity(picture) { Layer = GameLayers.EnemyShot }.With(shot).Holding(Picture(picture).With(new Arrowhead()));
        shot.CenterPos = EnemyKit.Point(entity, point, 0);
        return entity;
    }
}
