namespace Duskfable.Content;

/// <summary>Sky and hills where a stage under a roof comes out of it. They fill its size: make it as wide and high as a view.</summary>
public sealed class OpenAir : Component, IAfterLoad
{
    /// <summary>Before the theme's own sheets, behind all that stands by the road.</summary>
    private const int Order = -60;

    /// <summary>The sky, and the far hills by both of their names.</summary>
    private static readonly string[] Sheets = ["sky", "layer-1-mountains", "layer-1"];

    /// <summary>The folder of the hour whose sky it is.</summary>
    public string hour = "evening";
    public Vector2 Size { get; set; } = new(46, 26);

    void IAfterLoad.AfterLoad() => Assets.Expect<Sprite>($"{hour}/sky");

    protected override void Created()
    {
        for (var i = 0; i < Sheets.Length; i++)
        {
            if (Pictures.Find($"{hour}/{Sheets[i]}") is null)
                continue;
            var sheet = ThingKit.Picture(Sheets[i], -Size.X / 2, Size.Y / 2, Order + i, hour);
            sheet.Transform.Scale = new Vector3(Size / sheet.Need<SpriteRenderer>().Sprite!.Size, 1);
            Entity.Holding(sheet);
        }
    }
}
