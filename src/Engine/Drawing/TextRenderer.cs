using System.Numerics;

namespace Duskfable.Engine.Drawing;

/// <summary>Text in the world, with the tags of a <see cref="Widgets.Label"/>. Its middle is at its entity's place.</summary>
public class TextRenderer : Renderer
{
    private readonly TextBlock _block = new();

    public string Text { get; set; } = "";
    public FontFace Font { get; set; }
    /// <summary>Size of the letters in world units.</summary>
    public float Size { get; set; } = 0.5f;
    /// <summary>Lines break at this width in world units; 0 lets them run on.</summary>
    public float Width { get; set; }
    public TextAlign Align { get; set; } = TextAlign.Centre;

    public override Bounds Bounds
    {
        get
        {
            SetText();
            var half = _block.Size / 2;
            return Around(Transform.Flat, -half, half);
        }
    }

    internal override void Draw(DrawList list)
    {
        if (Text.Length == 0 || Colour.A == 0)
            return;
        SetText();
        var pose = Transform.Flat;
        if (!list.Sees(pose, _block.Size))
            return;

        // The block begins on its first baseline, at the end where it is aligned.
        float capitals = Typeface.Of(Font).CapitalHeight * Size, below = _block.Size.Y * (_block.Lines - 1) / _block.Lines;
        var x = Align switch { TextAlign.Left => -_block.Size.X / 2, TextAlign.Right => _block.Size.X / 2, _ => 0 };
        _block.Draw(list, Matrix3x2.CreateTranslation(x, (below - capitals) / 2) * pose, Ink.Premultiply(Colour));
    }

    private void SetText() => _block.Set(Text, new TextStyle(Font, Size) { Width = Width, Align = Align });
}
