namespace Duskfable.Content;

/// <summary>
/// Builds bosses, and what they call. Their root stands a unit above the ground, not half way up: from there the bosses' numbers count, and
/// only so near the ground do they find the arena's border.
/// </summary>
internal static class BossKit
{
    public const float Root = 1;
    private const float Ground = -Root, SinkSeconds = 0.2f;

    /// <summary>The moments of a boss's movements bear the names of the relay's operations.</summary>
    private static readonly string[] Cues =
    [
        "Dash", "DashSmall", "Attack", "EnableCollider", "DisableCollider", "SummonChong", "SummonChongX5", "SummonDanBell", "SwapCollider",
        "SwapBackCollider", "SetLookTarget", "NgaNgua", "NgaNguaSau", "SkillTuDash", "BatAudio", "SetSkillTuActive", "AttackOneShotDie",
    ];

    /// <summary>Those of all bosses; a skill is a trigger with a clip of the same name.</summary>
    public static AnimatorController Moves(string name, params ReadOnlySpan<string> skills)
    {
        var moves = new AnimatorController(name)
            .Final("Die", "death")
            .Hold("KnockSau", "knocked").Hold("KnockTruoc", "thrown").Once("BatRa", "rise")
            .Hold("ChargeSkillChung", "charge").Once("Execute", "release")
            .Loop("daze", "Stunning").Loop("daze", "Matting");
        foreach (var skill in skills)
            moves.Once(skill, skill);
        foreach (var cue in Cues)
            moves.On(cue, cue);
        return moves.On("Step", nameof(Weight.Step)).On("Land", nameof(Weight.Land)).Loop("idle", "isAttack").Loop("idle", "Idle").Loop("run", "Follow").Loop("walk");
    }

    public static Entity Build<T>(T boss, string figure, AnimatorController moves, float width, float height) where T : ArenaBoss
    {
        (boss.isBoss, boss.isSuperBoss, boss.isEnemyWaitUpdate) = (true, true, true);
        (boss.watchDistance, boss.distanceCheck, boss.speed, boss.speedCharge, boss.patrolRank) = (60, 60, 2, 4, 6);
        var puppet = new Puppet(figure) { Order = WorldOrder.Enemies };
        (boss.renderer, boss.animator) = (puppet, new Animator(moves));
        var body = new BoxCollider { Size = new Vector2(width, height), Offset = new Vector2(0, height / 2 + Ground), Friction = 1 };
        var root = new Entity(figure) { Tag = GameTags.Enemy, Layer = GameLayers.EnemyXuyen }
            .With(body, boss, new EnemyLight { enemy = boss }, new Body { FreezeRotation = true, Mass = 40, GravityFactor = 4 })
            .Holding(new Entity("figure") { Transform = { LocalPosition = new Vector3(0, Ground, 0) } }
                .With(puppet, boss.animator, new EnemyBossEvent { boss = boss }, new Weight()));
        (boss.bossCollider, boss.MySpriteOBJ) = (root, boss.animator.Entity);
        boss.startPoint = boss.particleHolderXuong = boss.particleHolderThuong = Point(root, 0, 0);
        boss.neck = boss.Ahead(0, height);
        boss.crownPoint = boss.BieuCam = Point(root, 0, height);
        boss.yOffSetHudHP = height;
        boss.skillTuObjects = new Entity("charge") { Active = false };
        root.Holding(boss.skillTuObjects);
        return root;
    }

    private static Transform Point(Entity root, float x, float y)
    {
        var point = ThingKit.Place("point", x, y);
        root.Holding(point);
        return point.Transform;
    }

    // ---- what they call ----

    public static Entity Picture(string name, int order = WorldOrder.EnemyShots) =>
        new Entity("picture").With(new SpriteRenderer { Sprite = Assets.Get<Sprite>($"bosses/{name}"), Order = order });

    /// <summary>The dark hole with a hot edge that stands where something will strike.</summary>
    public static Entity Omen(string name, float seconds, bool onGround = false, bool waits = false)
    {
        var picture = Picture($"warnings/{name}", WorldOrder.EnemyShots - 1);
        return new Entity("omen").With(new Omen { picture = picture.Transform, seconds = seconds, onGround = onGround, waits = waits }).Holding(picture);
    }

    /// <summary>
    /// It is announced where it stands, shoots up, hurts for a while, and sinks back. What strikes forward hurts so far ahead of itself;
    /// what is drawn round its middle is lifted onto the ground.
    /// </summary>
    public static Entity Rising(string name, float width, float height, string sound, float warned = 0.6f, float stays = 0.5f, float ahead = 0, float lift = 0)
    {
        var (picture, source) = (Picture(name), new AudioSource { Clip = AudioClip.Get(sound) });
        var box = new EnemyColliderDamage
        {
            delay = warned, disableTime = warned + stays, activeFalseTime = warned + stays + 2 * SinkSeconds, isPooling = true, rungDatTime = warned,
        };
        return new Entity(name) { Layer = GameLayers.EnemyHit }
            .With(box, new BoxCollider { Size = new Vector2(width, height), Offset = new Vector2(ahead, height / 2), Trigger = true })
            .Holding(Omen(name, warned), ThingKit.Place("rising", 0, lift)
                .With(new Sprout { picture = picture.Transform, waitSeconds = warned, riseSeconds = 0.08f, staySeconds = stays, sinkSeconds = SinkSeconds },
                    source, new LateSound { source = source, delay = warned }).Holding(picture));
    }
}

/// <summary>A thing is heard when it strikes, not when it is announced.</summary>
internal sealed class LateSound : Component
{
    public AudioSource source = null!;
    public float delay;

    protected override void Enabled() => source.PlayLater(delay);
}

/// <summary>The ground feels him: each step a little, each landing and each blow a lot.</summary>
internal sealed class Weight : Component
{
    private readonly AudioSource _source = new();
    private readonly AudioClip[] _steps = AudioClip.Takes("boss-step"), _slams = AudioClip.Takes("boss-slam");

    protected override void Created() => Entity.With(_source);

    public void Step() => Feel(_steps, Shakes.VeryLight);

    public void Land()
    {
        Feel(_slams, Shakes.Strong);
        EffectController.Instance.ToeDat(Transform.Position.X, Transform.Position.Y);
    }

    private void Feel(AudioClip[] takes, int shake)
    {
        _source.PlayOnce(takes[Rng.Int(0, takes.Length)]);
        EffectController.Instance.RungDat(shake);
    }
}
