namespace Duskfable.Content;

/// <summary>What the things of a stage are put together from: pictures, zones, solid parts and markers.</summary>
internal static class ThingKit
{
    public static Entity Picture(string name, float x = 0, float y = 0, int order = WorldOrder.Behind, string folder = "doors") =>
        Place(name, x, y).With(new SpriteRenderer { Sprite = Sprite(name, folder), Order = order });

    /// <summary>A piece of a door as the stage has it.</summary>
    public static Entity DoorPicture(string name, int order = WorldOrder.Behind) => Picture(name, 0, 0, order, Skin.DoorOf(name));

    public static Sprite Sprite(string name, string folder = "doors") => Assets.Get<Sprite>($"{folder}/{name}")!;

    /// <summary>An empty place: a marker, or something to turn and move.</summary>
    public static Entity Place(string name, float x = 0, float y = 0) => new(name) { Transform = { LocalPosition = new Vector3(x, y, 0) } };

    /// <summary>A thing that there is already, with drawings of another folder on its parts.</summary>
    public static Entity Dressed(string prefab, string folder, params ReadOnlySpan<(string Part, string Picture)> parts)
    {
        var thing = Prefabs.Build(prefab)!;
        foreach (var (part, picture) in parts)
            thing.Find(part)!.Need<SpriteRenderer>().Sprite = Sprite(picture, folder);
        return thing;
    }

    public static Entity Named(this Entity entity, string name)
    {
        entity.Name = name;
        return entity;
    }

    /// <summary>A thing that does something when the hero stands in its reach on the ground.</summary>
    public static Entity Zone(string name, float width, float height, params ReadOnlySpan<Component> components) =>
        new Entity(name) { Layer = GameLayers.Zone }.With(Reach(width, height)).With(components);

    /// <summary>A box on the ground that notices who is inside.</summary>
    public static BoxCollider Reach(float width, float height, float x = 0, float y = 0) =>
        new() { Size = new Vector2(width, height), Offset = new Vector2(x, y + height / 2), Trigger = true };

    /// <summary>Lets a thing that stands on the ground bar the way; it can't be climbed.</summary>
    public static Entity Blocking(this Entity thing, float width, float height)
    {
        (thing.Tag, thing.Layer) = (GameTags.TuongReu, GameLayers.Obstacle);
        return thing.With(new BoxCollider { Size = new Vector2(width, height), Offset = new Vector2(0, height / 2), Friction = 0 });
    }

    /// <summary>Carries whoever comes from above; its upper side is so high over its place.</summary>
    public static Entity ToStandOn(string picture, string folder, Vector2 size, float top = 0) =>
        new Entity(picture) { Layer = GameLayers.Platform }
            .With(new BoxCollider { Size = size, Offset = new Vector2(0, top - size.Y / 2) }).Holding(Picture(picture, order: WorldOrder.Middle, folder: folder));

    /// <summary>What bars the way as long as it is switched on.</summary>
    public static Entity Barrier(float width, float height, float x = 0, float y = 0) => Place("barrier", x, y).Blocking(width, height);

    /// <summary>A part that hurts as its tag says. Iron and wood strike sparks; sprays, fire and lightning only touch the hero.</summary>
    public static Entity Harm(string tag, Collider shape, float x = 0, float y = 0)
    {
        var harm = Place("harm", x, y).With(shape);
        harm.Tag = tag;
        harm.Layer = tag == GameTags.Trap ? GameLayers.Trap : GameLayers.HeroZone;
        shape.Trigger = true;
        return harm;
    }

    /// <summary>Lightning from one place to another.</summary>
    public static Entity Bolt(string name, Entity from, Entity to, float width = 0.09f) => new Entity(name).With(new LineRenderer
    {
        Mode = LineMode.Beam, From = from.Transform, To = to.Transform, Width = width, Colour = StageColours.Cream, Order = WorldOrder.Front,
    });

    /// <summary>The thread on which paper hangs from above the stage.</summary>
    public static Entity Thread(float x, float y, int order = WorldOrder.Behind)
    {
        const float width = 0.03f;
        const float length = 60;
        return Place("thread", x, y + length / 2).With(new SpriteRenderer
        {
            Sprite = Sprite("thread", "effects"), Size = new Vector2(width, length), Colour = new Color(StageColours.Cream, 0.45f), Order = order,
        });
    }

    /// <summary>Goes on where a cord in a picture ends, to above the stage.</summary>
    public static Entity Cord(float x, float y, int order, float width = 0.03f)
    {
        var cord = Thread(x, y);
        var picture = cord.Need<SpriteRenderer>();
        (picture.Size, picture.Colour, picture.Order) = (picture.Size!.Value with { X = width }, new Color(0xD9, 0xA0, 0x66), order);
        return cord;
    }

    /// <summary>The rope on which hangs what is too heavy for a thread.</summary>
    public static Entity Rope(float x, float y)
    {
        const float length = 30;
        var rope = Picture("rope", x, y, folder: "stage");
        var picture = rope.Need<SpriteRenderer>();
        picture.Size = new Vector2(picture.Sprite!.Size.X, length);
        return rope;
    }

    public static AudioSource Sound(string clip, float volume = 1) => new() { Clip = AudioClip.Get(clip), Volume = volume };

    /// <summary>Particles that go on and on.</summary>
    public static ParticleSystem Stream(ParticleLook look, float rate, int order = WorldOrder.Front, bool warm = false) =>
        new() { Look = look, Rate = rate, Loop = true, Warm = warm, Order = order };

    /// <summary>A system that waits until it is told to play.</summary>
    public static ParticleSystem Waiting(this ParticleSystem system)
    {
        system.PlayOnStart = false;
        return system;
    }
}
