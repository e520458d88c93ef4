namespace Duskfable.Content;

/// <summary>Granny Hundredfoot, whose remedies cure everything. Her worms and her tree come each in its time; in between one may strike.</summary>
internal static class Granny
{
    private const float Width = 1.6f;
    private const float Height = 4.5f;
    /// <summary>Her things are called so far below the ground.</summary>
    private const float Deep = 0.2f;
    /// <summary>Her needles are longer, and begin deeper.</summary>
    private const float NeedlesDeep = 1.2f;
    private const float LowWhirl = 0.65f;

    private static readonly AnimatorController Moves = BossKit.Moves("granny", "Combo2", "Combo3", "Combo4", "Combo5");

    public static Entity Build()
    {
        var granny = new Enemy_BossDocRetXanh
        {
            healthBase = 1080, damageBase = 16.9f, attackRange = 7,
            Combo2 = { seconds = 2.4f }, Combo3 = { seconds = 2.95f, dash = (11, 0.6f) }, Combo4 = { seconds = 2.5f }, Combo5 = { seconds = 2.4f },
            Combo6 = { seconds = 2.4f },
            skillList = [CamChuySkill.Combo2, CamChuySkill.Combo3, CamChuySkill.Combo5],
            danDocXanh = Flask(), giunDat = Worm(), cayDocXanh = Tree(), spikeDoc = BossKit.Rising("granny-needles", 2, 2.3f, "spikes").Lifted(NeedlesDeep),
            VFXNoDoc = Blast(), treeEndsWithCharge = true,
        };
        var root = BossKit.Build(granny, "hundredfoot", Moves, Width, Height);
        granny.danDocXanhPosition = granny.Ahead(0.5f, 4.6f);
        granny.VFXNoDocPosition = granny.Ahead(2.4f, 0);
        granny.Combo3.box = granny.Blade("granny-spin", 0, 1.2f, 3.4f, 2.2f, 0.6f).Weighing(0.9f);
        granny.Combo3.box.Child(0).With(new AutoRotator { RotationSpeed = -900 });
        // Low enough to leap over.
        granny.Combo3.box.Child(0).Transform.Scale = new Vector3(LowWhirl);

        // As far as she whirls, which is felt at her back, too.
        granny.Warn("Combo3", "toad-quake", -1.7f, 1.2f, granny.Combo3.dash.Speed * granny.Combo3.dash.Seconds + 3.4f, "Dash", seconds: 0.8f)
            .Entity.Need<BlowOmen>().turns = true;
        granny.Warn("Combo3", "granny-blast", 2.4f, 1.8f);
        granny.StrikesAbove("Combo2", "granny-blast");
        granny.StrikesAbove("Combo5", "granny-blast");
        return root;
    }

    /// <summary>A bubble that bursts; its mark is as high as it.</summary>
    private static Entity Blast()
    {
        const float middle = 1.8f;
        var blast = BossKit.Rising("granny-blast", 3.4f, 3.4f, "explosion-green", lift: middle, warned: 0.3f);
        blast.Find("omen")!.Transform.LocalPosition = new Vector3(0, middle, 0);
        return blast;
    }

    /// <summary>Lobbed; it breaks where it lands.</summary>
    private static Entity Flask()
    {
        var puddle = new Entity("puddle").With(new AutoPooling { ExistTime = 0.9f }, EffectPrefabs.Burst(ParticleLooks.Drops, 10),
            new AudioSource { Clip = AudioClip.Get("explosion-green"), PlayOnStart = true }).Holding(BossKit.Picture("granny-pool"));
        // She throws three at once: who hangs over her head meets them all.
        var flask = new ParabolaBullet { force = 0.34f, aoeRadius = 0.4f, impact = puddle, isSpin = true, bombUpAngle = 7 };
        var picture = BossKit.Picture("granny-flask");
        flask.spriteTransform = picture.Transform;
        return new Entity("flask") { Layer = GameLayers.EnemyShot }.With(flask, new Body { GravityFactor = 2 }, new CircleCollider { Radius = 0.3f, Trigger = true })
            .Holding(picture, BossKit.Omen("granny-flask", 1.4f, onGround: true));
    }

    /// <summary>Crawls along, half under the ground, which it breaks up as it goes.</summary>
    private static Entity Worm()
    {
        const float warned = 0.6f;
        const float step = 0.12f;
        const float half = 1.3f;
        const float seconds = 5;
        const int steps = (int)((seconds - warned) / step);
        const int stepsPerBreak = 4;
        var crawls = new Clip("crawl", seconds, ClipTrack.Picture("rising/picture", [.. Enumerable.Range(0, steps).Select(i =>
            new ClipKey<string>(warned + i * step, i % 2 == 0 ? "bosses/granny-worm" : "bosses/granny-worm-2"))]))
        {
            Events =
            [
                .. Enumerable.Range(0, steps).Select(i => new ClipEvent(warned + i * step, nameof(SauDatManager.Move))),
                .. Enumerable.Range(0, steps / stepsPerBreak).Select(i => new ClipEvent(warned + i * stepsPerBreak * step, nameof(SauDatManager.SpamRock))),
            ],
        };
        // All of it comes up where its mark is, ahead of where it is called.
        var worm = BossKit.Rising("granny-worm", 2 * half, 1.1f, "spikes", warned, seconds - warned, half, Deep);
        worm.Find("rising/picture")!.Transform.LocalPosition = new Vector3(half, 0, 0);
        // Long as it is, it bites once as it crawls by.
        worm.Need<EnemyColliderDamage>().attackTime = 1;
        var manager = new SauDatManager
        {
            moveSpeed = 0.5f, lifeTime = seconds + 0.5f, sauDatCollider = worm.Need<BoxCollider>(), rockVFX = BossKit.Stones(6, Deep + 1.1f),
        };
        return worm.With(manager, new Animator(new AnimatorController("worm") { Clips = [crawls] }.Loop("crawl")));
    }

    /// <summary>Grows slowly, stands, and withers when she plants the next.</summary>
    private static Entity Tree()
    {
        var picture = BossKit.Picture("granny-thorn");
        picture.Transform.LocalPosition = new Vector3(0, Deep, 0);
        var thorns = new Entity("thorns") { Layer = GameLayers.EnemyHit }
            .With(new EnemyColliderDamage { delay = 0.8f, attackTime = 1, force = 0.6f },
                new BoxCollider { Size = new Vector2(2, 3), Offset = new Vector2(0, 1.5f), Trigger = true })
            .Holding(BossKit.Omen("granny-thorn", 0.8f));
        return new Entity("tree").With(new CayGaiDocManager { cayDocGaiRenderer = [picture.Need<SpriteRenderer>()] }).Holding(picture, thorns);
    }
}
