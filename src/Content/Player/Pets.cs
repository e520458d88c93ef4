namespace Duskfable.Content;

/// <summary>Small friends that a stage may give the hero.</summary>
public static class Pets
{
    public const string Lantern = "pets/lantern";
    public const string Bird = "pets/bird";

    /// <summary>Where the lantern floats: it never hides his face, nor his bar of health.</summary>
    public static readonly Vector2 OverHead = new(0.6f, 2.5f);

    private const float LyingDegrees = 68;

    /// <summary>The share of his health that the bird brings the hero.</summary>
    private const float BirdHeals = 0.05f;

    public static void Register()
    {
        Prefabs.Register("pets/spark", () => new Entity("spark") { Layer = GameLayers.PlayerShot }.With(
            new Body { GravityFactor = 0, LinearDrag = 0 }, new CircleCollider { Radius = 0.16f, Trigger = true }, new PetBullet(),
            new SpriteRenderer { Sprite = Assets.Get<Sprite>("pets/spark"), Order = WorldOrder.Pets },
            new LineRenderer { Mode = LineMode.Trail, Width = 0.2f, Colour = new Color(StageColours.Jade, 150), TrailSeconds = 0.1f, Order = WorldOrder.Pets - 1 }));
        Prefabs.Register(Lantern, BuildLantern);
        Prefabs.Register("pets/lost-lantern", BuildLostLantern);
        Prefabs.Register(Bird, BuildBird);
    }

    /// <summary>Places the lantern, which follows the hero's sprite: that is mirrored when he looks left.</summary>
    public static void PlaceLantern(NinjaMovementScript hero, Vector3 place, int damage = 3)
    {
        var lantern = Prefabs.Build(Lantern)!;
        var pet = lantern.Need<PetCompanion>();
        (pet.player, pet.damage) = (hero.MySpriteOBJ, damage);
        lantern.Transform.Position = place;
        Scene.Add(lantern);
    }

    /// <summary>Places the bird, which finds the hero itself.</summary>
    public static void PlaceBird(Vector3 place)
    {
        var bird = Prefabs.Build(Bird)!;
        bird.Transform.Position = place;
        Scene.Add(bird);
    }

    private static Entity BuildLantern()
    {
        var light = new SpriteRenderer
        {
            Sprite = Assets.Get<Sprite>("effects/glow"), Size = new Vector2(2.6f, 2.6f), Colour = new Color(StageColours.Gold, 70), Order = WorldOrder.Pets - 1,
        };
        return new Entity("lantern").With(
            new SpriteRenderer { Sprite = Assets.Get<Sprite>("pets/lantern"), Order = WorldOrder.Pets },
            new PetCompanion { bulletPrefab = Prefabs.Get("pets/spark"), enableAutoRotate = true, followOffset = OverHead }, new Glimmer()).Holding(
            new Entity("light").With(light));
    }

    /// <summary>It lies on its side until somebody comes for it.</summary>
    private static Entity BuildLostLantern()
    {
        const float reach = 1.2f;
        var lantern = BuildLantern().With(new CircleCollider { Radius = reach, Trigger = true }, ThingKit.Sound("checkpoint", 0.5f), new LostLantern());
        lantern.Layer = GameLayers.Zone;
        lantern.Transform.Rotation = Rotations.AboutZ(LyingDegrees);
        return lantern;
    }

    private static Entity BuildBird()
    {
        var wings = new Animator { DefaultClip = "Flap" };
        var bird = new Entity("bird");
        var figure = new Entity("figure").With(new Puppet("bird") { Order = WorldOrder.Pets }, wings, new SideView { flier = bird.Transform });
        var pet = new Pet2Companion3D
        {
            // Every few seconds, when it has struck somebody.
            buffType = PetBuffType.StealHp, buffAfterAttack = true, buffOnceOnStart = false,
            legacyAnimation = wings, useEnemyLayerMask = true, sfxSource = bird.Source(),
            // Otherwise it circles for ever around a place that it turns too slowly to reach, and the hero is gone.
            stagnantMaxTime = 1.2f,
            // Likewise around an enemy, or the hero to whom it brings health.
            facingRotateDamping = 40,
            flyClips = [AudioClip.Get("bird-call")], takeoffClip = AudioClip.Get("wings"),
            attackStartClip = AudioClip.Get("bird-cry"), attackClip = AudioClip.Get("bird-cry"),
        };
        pet.onBuffApplied.Add(static () => NinjaMovementScript.Instance.NinjaLifeSteal(BirdHeals));
        return bird.With(pet).Holding(new Entity("Model").Holding(figure));
    }
}
