namespace Duskfable.Game.Older;

/// <summary>Narrows the place of the play button on long screens.</summary>
public class PlayButtonRatioFix : Component
{
    /// <summary>How far each side comes in, up to these proportions of the screen.</summary>
    private static readonly (float Aspect, float Way)[] Ways =
        [(1.78f, 0), (1.91f, 20), (2.057f, 30), (2.12f, 35), (2.17f, 40), (float.MaxValue, 42)];

    protected override void Started()
    {
        var aspect = Camera.Main!.Aspect;
        var way = Array.Find(Ways, step => aspect <= step.Aspect).Way;
        var rect = (RectTransform)Transform;
        rect.OffsetMin = new Vector2(way, 0);
        rect.OffsetMax = new Vector2(-way, 0);
    }
}
