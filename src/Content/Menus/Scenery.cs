namespace Duskfable.Content;

/// <summary>Puts the pieces of the stage together to a picture that stands still.</summary>
internal static class Scenery
{
    public const float Floor = 2.6f;

    /// <summary>A sheet as wide as the stage, behind or before everything at its depth.</summary>
    public static Entity Sheet(string picture, float depth, Color? tint = null) => Piece(picture, -15.3f, 17.1f, depth, tint, 1.02f);

    /// <summary>A piece of scenery; without a folder it is one of the first chapter's.</summary>
    public static Entity Piece(string picture, float x, float y, float depth, Color? tint = null, float scale = 1) =>
        new Entity(picture) { Transform = { LocalPosition = new Vector3(x, y, depth), Scale = new Vector3(scale, scale, 1) } }
            .With(new SpriteRenderer { Sprite = Pictures.Find(picture.Contains('/') ? picture : $"stage/{picture}"), Colour = tint ?? Color.White });

    public static Entity Ground(Color? tint = null, string theme = "stage")
    {
        var ground = new Entity("Ground");
        for (var x = -16f; x < 16; x += 15)
            ground.Holding(Piece($"{theme}/ground-body", x, Floor - 0.5f, 10, tint));
        return ground.Holding(Piece($"{theme}/ground-top", -15.2f, Floor, 9, tint), Piece($"{theme}/ground-top", 14.8f, Floor, 9, tint));
    }

    /// <summary>A chapter's sky, its far and near country, its ground, and what grows before one's feet.</summary>
    public static Entity Country(string name, string theme, string? ground = null) => new Entity(name).Holding(
        Sheet(theme + "/sky", 50), Sheet(theme + "/layer-1", 40), Sheet(theme + "/layer-2", 30), Sheet(theme + "/layer-3", 25),
        Ground(theme: ground ?? theme), Sheet(theme + "/layer-5-near", -5));

    /// <summary>Somebody or something that stands on the ground.</summary>
    public static Entity Standing(string picture, float x, float size = 1, float depth = 7, Color? tint = null) => Piece(picture, x, Floor, depth, tint, size);

    /// <summary>One colour, in the middle of the stage's height.</summary>
    public static Entity Plain(float x, float depth, Vector2 size, Color colour) => new Entity("plain") { Transform = { LocalPosition = new Vector3(x, 8.5f, depth) } }
        .With(new SpriteRenderer { Sprite = Pictures.Find("effects/plain"), Size = size, Colour = colour });

    /// <summary>What the second row in a theatre stands on.</summary>
    public static Entity Step(float height, Color face, Color edge) => new Entity("step").Holding(
        Plain(0, 9, new Vector2(40, height), face).Raised(Floor + height / 2 - 8.5f), Plain(0, 8.9f, new Vector2(40, 0.1f), edge).Raised(Floor + height - 8.5f));

    /// <summary>A burning lantern.</summary>
    public static Entity Lantern(float x, float size = 1) => new Entity("lantern").Holding(
        Piece("lantern-glow", x - 0.8f * size, Floor + 2.7f * size, 12, scale: size), Piece("lantern", x, Floor, 11, scale: size));

    /// <summary>Petals that the evening wind carries over the stage.</summary>
    public static Entity Petals() => new Entity("Petals") { Transform = { LocalPosition = new Vector3(6, 14, 4) } }.With(new ParticleSystem
    {
        Look = ParticleLooks.Petals with
        {
            Area = new Vector2(34, 9), Size = (0.18f, 0.3f), Life = (9, 14), Speed = (0, 0.6f), Gravity = 0.55f, Drag = 0.7f,
        },
        Rate = 3.5f,
        Loop = true,
        Warm = true,
    });

    public static Entity Figure(string figure, float x, bool looksLeft = false, float size = 1) =>
        new Entity(figure)
        {
            Transform =
            {
                LocalPosition = new Vector3(x, Floor, 5), LocalAngles = new Vector3(0, looksLeft ? 180 : 0, 0), Scale = new Vector3(size, size, 1),
            },
        }.With(new Puppet(figure), new Animator());

    public static Entity Raised(this Entity thing, float height)
    {
        thing.Transform.LocalPosition += new Vector3(0, height, 0);
        return thing;
    }
}
