namespace Duskfable.Game;

/// <summary>How far the hero has come: an arrow on a bar that never goes back.</summary>
public class MapTrack : Component
{
    private const float Nowhere = 0.0001f;

    public Transform startPoint, endPoint, player;
    public RectTransform arrowMoveMap;
    /// <summary>The bar's width.</summary>
    public float maxMapSize;
    public float checkInterval = 0.25f, epsilon = 0.01f;
    public float bestProgress01, lastCheckTime;
    public bool reachedEnd;
    /// <summary>The farthest that he has come, as a part of the way and in percent.</summary>
    public float Progress01 => bestProgress01;
    public float ProgressPercent => bestProgress01 * 100;
    public EventList<float> OnProgressChanged = new();
    public EventList OnReachedEnd = new();

    protected override void Created()
    {
        if (arrowMoveMap != null && arrowMoveMap.Entity.Parent?.Transform is RectTransform bar)
            maxMapSize = bar.Size.X;
    }

    protected override void Frame()
    {
        if (startPoint == null || endPoint == null || player == null || arrowMoveMap == null || Time.Now - lastCheckTime < checkInterval)
            return;
        lastCheckTime = Time.Now;
        var progress = ProgressOf(player.Position);
        if (progress > bestProgress01)
        {
            SetProgress(progress);
            OnProgressChanged.Raise(bestProgress01);
        }
        if (reachedEnd || bestProgress01 < 1 - epsilon)
            return;
        reachedEnd = true;
        SetProgress(1);
        OnReachedEnd.Raise();
    }

    private float ProgressOf(Vector3 place)
    {
        var way = endPoint.Position - startPoint.Position;
        return way.LengthSquared() < Nowhere ? 0 : Math.Clamp(Vector3.Dot(place - startPoint.Position, way) / way.LengthSquared(), 0, 1);
    }

    private void SetProgress(float progress)
    {
        bestProgress01 = progress;
        arrowMoveMap.AnchoredPosition = arrowMoveMap.AnchoredPosition with { X = progress * maxMapSize };
    }
}
