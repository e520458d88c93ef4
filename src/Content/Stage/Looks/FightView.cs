namespace Duskfable.Content;

/// <summary>
/// The view behind a last fight. It comes as the hero enters its rectangle, whose middle it shows, and what stands on the road's own sheets
/// goes: only sky and far hills stay.
/// </summary>
public sealed class FightView : Component
{
    /// <summary>So many units before it and behind it one view gives way to the other.</summary>
    private const float Edge = 9;
    private const float Scroll = 0.15f;

    /// <summary>The sheet, and itself again on both sides.</summary>
    private readonly SceneryRenderer[] _sheets = new SceneryRenderer[3];
    /// <summary>How wide the sheet is for each unit of its height.</summary>
    private float _width;

    /// <summary>The folder of the sheet.</summary>
    public string place = "";
    public Vector2 Size { get; set; } = new(30, 14);

    /// <summary>The sheets that go by quicker than this one make room for it.</summary>
    public static Entity Build(string place) => new Entity("view").With(new FightView { place = place }, new Clearing { slowest = Scroll });

    protected override void Created()
    {
        var size = Pictures.Find($"{place}/arena")!.Size;
        _width = size.X / size.Y;
        for (var i = 0; i < _sheets.Length; i++)
        {
            _sheets[i] = new SceneryRenderer { Art = place, Layers = [new("arena", Scroll)], IsLandmark = true, Order = Engine.Maps.Stage.FarOrder + 1 };
            Entity.Holding(new Entity("sheet").With(_sheets[i]));
        }
    }

    protected override void LateFrame()
    {
        if (Camera.Main is not { } camera)
            return;
        var away = MathF.Abs(camera.Transform.Position.X - Transform.Position.X) - Size.X / 2;
        var part = 1 - MathHelper.SmoothStep(0, 1, Math.Clamp(away / Edge, 0, 1));
        // What goes by slowly stands far away.
        var next = _width * camera.View.Size.Y / Scroll;
        for (var i = 0; i < _sheets.Length; i++)
        {
            _sheets[i].Transform.LocalPosition = new Vector3((i - 1) * next, 0, 0);
            _sheets[i].Colour = Color.White * part;
        }
    }
}
