namespace Duskfable.Content;

/// <summary>
/// A hill that grows behind the hero's back as he crosses its size. Up its road burns a light for each who was helped, and in the house on top
/// one window is always lit. No music plays from here on.
/// </summary>
[Order(1)] // after the camera
public sealed class LampHill : Component
{
    /// <summary>Before the dark, behind whoever moves.</summary>
    private const int Order = WorldOrder.Loot + 3;
    private const float Far = 0.5f, Near = 1.6f;
    /// <summary>It is all there after this share of the way.</summary>
    private const float Seen = 0.25f;
    /// <summary>So far behind the middle of the view it stands.</summary>
    private const float Behind = 7.5f;

    /// <summary>Along the hill's road from its foot to the house, as the drawing has them.</summary>
    private static readonly (string Who, float X, float Y)[] Lights =
    [
        ("gensai", -4.8f, 0.8f), ("ren", -3.5f, 1.0f), ("suzu", -2.3f, 1.1f), ("mai", -1.0f, 1.2f), ("otoki", 0.3f, 1.4f),
        ("tam", 1.5f, 1.6f), ("hoa", 2.7f, 2.0f), ("lanh", 2.1f, 2.5f), ("captain", 0.8f, 2.7f), ("bride", -0.4f, 2.9f),
        ("phuc", -1.7f, 3.1f), ("binh", -2.4f, 3.7f), ("dao", -1.2f, 4.1f), ("vinh", -0.0f, 4.4f), ("ba-and-tu", 1.0f, 5.0f),
    ];

    /// <summary>Everybody who can be helped, in the order of the evening.</summary>
    public static IEnumerable<string> Friends => Lights.Select(light => light.Who);

    private readonly Entity _hill = new("hill");
    private SpriteRenderer[] _pictures = [];
    private bool _isQuiet;

    public Vector2 Size { get; set; } = new(30, 12);

    protected override void Created()
    {
        _hill.Holding(ThingKit.Picture("lamp-hill", order: Order, folder: "gorge-road"), Light("window", 0.1f, 6.2f, 2.2f));
        foreach (var (who, x, y) in Lights)
        {
            var light = Light(who, x, y, 0.8f).Hidden();
            _hill.Holding(new Entity($"light of {who}").With(new QuestWorldObject { objectId = $"light-{who}", target = light, defaultActive = false }).Holding(light));
        }
        Entity.Holding(_hill);
        _pictures = _hill.GetAllDown<SpriteRenderer>(withInactive: true);
    }

    private static Entity Light(string name, float x, float y, float size) => ThingKit.Place(name, x, y).With(
        new SpriteRenderer { Sprite = ThingKit.Sprite("glow", "effects"), Size = new Vector2(size), Colour = StageColours.Gold, Order = Order + 1 });

    protected override void Started() => Stand();
    /// <summary>In the camera's step: moved in a frame it would tremble against the view.</summary>
    protected override void PhysicsStep() => Stand();

    private void Stand()
    {
        if (Camera.Main is not { } camera)
            return;
        var centre = Transform.Position.Flat();
        var way = Math.Clamp((NinjaMovementScript.Instance.Transform.Position.X - centre.X) / Size.X + 0.5f, 0, 1);
        var floor = centre.Y - Size.Y / 2;
        _hill.Active = way > 0;
        var size = MathHelper.Lerp(Far, Near, way);
        _hill.Transform.Scale = new Vector3(size, size, 1);
        _hill.Transform.Position = new Vector3(camera.View.Centre.X - Behind, floor, 0);
        foreach (var picture in _pictures)
            picture.Colour = new Color(picture.Colour, MathF.Min(1, way / Seen));
        if (way <= 0 || _isQuiet)
            return;
        _isQuiet = true;
        ThemeController.Instance?.Hush();
    }
}
