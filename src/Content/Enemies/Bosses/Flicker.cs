namespace Duskfable.Content;

/// <summary>Shows the two drawings of a flame in turn; the second one bears the name of the first with "-2".</summary>
internal sealed class Flicker : Component
{
    private const float Seconds = 0.12f;

    private Sprite?[] _drawings = [];
    private float _age;

    protected override void Created()
    {
        var first = Need<SpriteRenderer>().Sprite!;
        _drawings = [first, Assets.Get<Sprite>($"{first.Name}-2")];
    }

    protected override void Frame()
    {
        _age += Time.Delta;
        Need<SpriteRenderer>().Sprite = _drawings[(int)(_age / Seconds) % 2];
    }
}
