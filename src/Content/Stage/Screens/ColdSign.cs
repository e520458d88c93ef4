namespace Duskfable.Content;

/// <summary>Beside the gauge of warmth: it swells, faster and faster, when little is left, for the cold kills at once.</summary>
internal sealed class ColdSign : Component
{
    /// <summary>The share of the gauge at which it begins.</summary>
    private const float Little = 0.3f;
    private const float Swelling = 0.4f;
    /// <summary>Beats in a second, at first and at the end.</summary>
    private const float Slow = 1, Fast = 3;

    public Image warmth = null!;

    private float _beat;

    protected override void LateFrame()
    {
        var isNear = warmth.Fill is > 0 and < Little;
        _beat = isNear ? (_beat + Time.Delta * MathHelper.Lerp(Fast, Slow, warmth.Fill / Little)) % 1 : 0;
        Transform.Scale = Vector3.One * (1 + Swelling * MathF.Sin(MathF.PI * _beat));
    }
}
