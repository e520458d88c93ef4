namespace Duskfable.Content;

/// <summary>Mount Grumble, on whom somebody has built a house. What he throws up marches away from him: stay close, until he breathes in.</summary>
internal static class Grumble
{
    private const float Width = 4;
    private const float Height = 7.1f;
    private const float Foot = 1.2f;
    private const float Mouth = 3.2f;
    private const float Flame = 4.6f;
    private const float Burns = 1.5f;
    /// <summary>What an ember takes that flies ahead of his fire.</summary>
    private const int Sting = 25;

    private static readonly AnimatorController Moves = BossKit.Moves("grumble", "Combo2", "Combo3");

    public static Entity Build()
    {
        var giant = new Enemy_BossKhongLo
        {
            // He can always be struck; but nobody forgets his blows.
            healthBase = 1450, damageBase = 15.4f, attackDistance = 12,
            Skill1 = { seconds = 4.4f, reach = 12, dash = (11, 0.35f) }, Skill2 = { seconds = 3.5f, reach = 12 }, distanceRock = 3.2f,
        };
        var root = BossKit.Build(giant, "mount-grumble", Moves, Width, Height);
        giant.rockVfx = BossKit.AtFeet(root, Pebbles());
        giant.darkRockVfx = BossKit.AtFeet(root, BossKit.Rising("mount-slab", 1.5f, 1.8f, "spikes", warned: 0.6f, stays: 0.4f));
        giant.ColliderSkill1Dmg = Stomp(giant, 1).Weighing(0.8f);
        giant.ColliderSkill1DmgTo = Stomp(giant, 1.5f).Weighing(1.1f);
        giant.luaCollider = giant.HitBox(Mouth + Flame / 2, 1, Flame, 2, Burns).Entity;
        giant.luaCollider.Need<EnemyColliderDamage>().attackTime = 0.1f;
        giant.phunLua = giant.Trace("mount-fire", Mouth, 1.9f, -8);
        giant.phunLua.Need<EnemyColliderDamage>().activeFalseTime = Burns;
        giant.phunLua.With(new AudioSource { Clip = AudioClip.Get("fire-breath-start"), PlayOnStart = true }).Child(0).With(new Flicker());
        giant.phunLua.Holding(Embers(giant));
        root.Holding(Fists());

        var lunge = giant.Skill1.dash;
        giant.Warn("Combo2", "mount-stomp", Foot, 0, strike: 0, lunge: lunge, seconds: 0.8f);
        giant.Warn("Combo2", "mount-stomp", Foot, 0, strike: 1, lunge: lunge, seconds: 0.7f);
        giant.Warn("Combo2", "mount-stomp", Foot, 0, strike: 2, lunge: lunge, seconds: 0.9f).Scale = new Vector3(1.5f, 1, 1);
        giant.Warn("Combo3", "mount-fire", Mouth, 1, Flame);
        giant.StrikesAbove("Combo2", "mount-rocks");
        giant.StrikesAbove("Combo3", "mount-rocks");
        return root;
    }

    /// <summary>Round his foot, low enough to leap over.</summary>
    private static Entity Stomp(Enemy_BossKhongLo giant, float size)
    {
        var stomp = giant.HitBox(Foot, 0.6f, 5 * size, 1.2f, 0.25f).Entity;
        var picture = BossKit.Picture("mount-stomp");
        picture.Transform.LocalPosition = new Vector3(0, -0.6f, 0);
        picture.Transform.Scale = new Vector3(size, 1, 1);
        return stomp.Holding(picture);
    }

    private static Entity Embers(Enemy_BossKhongLo giant)
    {
        var look = ParticleLooks.Fire with
        {
            Size = (0.18f, 0.36f), Life = (0.4f, 0.8f), Speed = (8, 13), Direction = 0, Spread = 26, Gravity = 5, Drag = 1, Touches = GameLayers.Hero,
        };
        return new Entity("embers") { Transform = { LocalPosition = new Vector3(Flame / 2, 0, 0) } }
            .With(ThingKit.Stream(look, 40), new EnemyParticleCollider { damage = Sting, enemyBase = giant });
    }

    /// <summary>They hang beside him, higher than one throws from the ground; whoever leaps can strike them.</summary>
    private static Entity Fists() =>
        new Entity("fists") { Tag = GameTags.LinhXuong, Layer = GameLayers.EnemyXuyen, Transform = { LocalPosition = new Vector3(0, 2.2f, 0) } }
            .With(new ColliderEnemy(), new BoxCollider { Size = new Vector2(Width + 2.4f, 1.4f), Trigger = true });

    /// <summary>Pebbles that only show his weight.</summary>
    private static Entity Pebbles()
    {
        var picture = BossKit.Picture("mount-rocks");
        return new Entity("pebbles").With(new AutoPooling { ExistTime = 0.7f }, EffectPrefabs.Burst(ParticleLooks.Stones, 10),
            new Sprout { picture = picture.Transform, riseSeconds = 0.1f, staySeconds = 0.15f, sinkSeconds = 0.3f }).Holding(picture);
    }
}
