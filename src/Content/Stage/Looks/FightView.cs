namespace Duskfable.Content;

/// <summary>
/// The view behind a last fight. It comes as the hero enters its rectangle, whose middle it shows, and what stands on the road's own sheets
/// goes: only sky and far hills stay.
/// </summary>
public sealed class FightView : Component
{
    /// <summary>Whoever fights at its end looks so far beyond.</summary>
    private const float LookAhead = 3;
    /// <summary>Over so many units it comes and goes.</summary>
    private const float Edge = 4;
    private const float Scroll = 0.15f;

    /// <summary>The sheet, and itself again on both sides.</summary>
    private readonly SceneryRenderer[] _sheets = new SceneryRenderer[3];
    /// <summary>How wide the sheet is for each unit of its height.</summary>
    private float _width;

    /// <summary>The folder of the sheet.</summary>
    [OnMap] public string place = "";
    /// <summary>So far before its rectangle and behind it the view is whole.</summary>
    public float margin = LookAhead;
    [OnMap] public Vector2 Size { get; set; } = new(30, 14);

    /// <summary>
    /// The sheets that go by quicker than this one make room for it. In the open they are gone before it comes: both often show the same thing,
    /// a drum or a throne, and two of them would be seen through each other. Behind the wall of a room is only sky, which nobody is to see: it
    /// goes when the view hides it.
    /// </summary>
    public static Entity Build(string place, bool isRoom = false) => new Entity("view").With(
        new FightView { place = place, margin = LookAhead + (isRoom ? Edge : 0) },
        new Clearing { slowest = Scroll, margin = LookAhead + (isRoom ? 0 : Edge), edge = Edge });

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
        var away = MathF.Abs(camera.Transform.Position.X - Transform.Position.X) - Size.X / 2 - margin;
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
