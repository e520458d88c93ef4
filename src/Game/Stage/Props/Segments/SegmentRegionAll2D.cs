namespace Duskfable.Game;

/// <summary>
/// Cuts a long stage into slices and keeps only those around the hero switched on. What is switched off comes back as it was.
/// Things that travel stay on, like those that a body or a tween moves: they may have left the slice in which they stood.
/// </summary>
[Order(100)] // others may still put up their parts when they start
public partial class SegmentRegionAll2D : Component
{
    // ---- what is cut, and how ----

    public Transform levelRoot;
    public bool autoFindLevelRootByTag = true;
    public string levelRootTag = GameTags.LevelRoot;
    /// <summary>The stretch between them is cut, in either order.</summary>
    public Transform startMarker, endMarker;
    public SegmentDivideMode divideMode;
    public int segments = 20;
    public float segmentWidth = 10;
    public bool autoComputeVerticalFromRoot = true;
    public float verticalPadding = 2, manualYMin = -10, manualYMax = 10;

    // ---- what is switched ----

    public bool autoRegisterOnStart = true, toggleRenderers = true, toggleColliders = true, toggleRigidbodies;
    /// <summary>Whole things, and nothing else.</summary>
    public bool toggleGameObjects;
    /// <summary>Renderers are found by what they cover, not by the colliders beside them.</summary>
    public bool findRenderersByBounds = true;

    // ---- when ----

    public Transform player;
    public int mainVisibleCount = 1, prefetchEachSide = 1;
    public float updateInterval = 0.1f, spatialHysteresis = 0.25f, minHoldTime = 0.25f;
    public bool deactivateAllAtStart = true, debugLogs;

    private const float ShortestInterval = 0.01f;
    private const float LongAgo = -999;

    private readonly List<Slice> _slices = [];
    /// <summary>The slices that are on, and those that shall be.</summary>
    private readonly HashSet<int> _active = [], _window = [];
    private float _yMin, _yMax, _xStart, _xEnd, _segWidth, _nextTick, _lastSwitchTime, _lastDecisionX;
    private int _centerIdx = -1;

    protected override void Started()
    {
        if (!FindPlaces())
        {
            Running = false;
            return;
        }
        MeasureHeight();
        Cut();
        if (autoRegisterOnStart)
            RegisterAllSlices();
        if (deactivateAllAtStart)
            DeactivateAllSlices();
        ForceRefresh(true);
        if (debugLogs)
            Tell($"Ready slices={_slices.Count}, width={_segWidth:F2}");
    }

    protected override void Frame()
    {
        if (_slices.Count == 0 || player == null || Time.Now < _nextTick)
            return;
        _nextTick = Time.Now + MathF.Max(updateInterval, ShortestInterval);
        Step(forced: false);
    }

    /// <summary>Forgets which slices are on, without switching any.</summary>
    public void ForceRefresh(bool activateNow)
    {
        _active.Clear();
        _centerIdx = -1;
        _lastSwitchTime = LongAgo;
        _lastDecisionX = player == null ? 0 : player.Position.X;
        if (activateNow)
            Step(forced: true);
    }

    /// <summary>The slice whose middle is nearest, the right one of two; -1 without slices.</summary>
    public int FindNearestIndex(float x)
    {
        int low = 0, high = _slices.Count;
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (_slices[middle].centerX < x)
                low = middle + 1;
            else
                high = middle;
        }
        if (_slices.Count == 0)
            return -1;
        int right = Math.Min(low, _slices.Count - 1), left = Math.Max(low - 1, 0);
        return MathF.Abs(_slices[left].centerX - x) < MathF.Abs(_slices[right].centerX - x) ? left : right;
    }

    private void Step(bool forced)
    {
        if (player == null)
            return;
        var x = player.Position.X;
        if (!forced && (MathF.Abs(x - _lastDecisionX) < spatialHysteresis || Time.Now - _lastSwitchTime < minHoldTime))
            return;
        var centre = FindNearestIndex(x);
        if (centre < 0)
            return;

        var more = Math.Clamp(mainVisibleCount, 1, _slices.Count) - 1;
        var first = Math.Max(0, centre - prefetchEachSide - more / 2);
        var last = Math.Min(_slices.Count - 1, centre + prefetchEachSide + more - more / 2);
        _window.Clear();
        for (var i = first; i <= last; i++)
            _window.Add(i);

        foreach (var i in _window)
            if (!_active.Contains(i))
                SetSliceActive(i, true);
        foreach (var i in _active)
            if (!_window.Contains(i))
                SetSliceActive(i, false);
        _active.Clear();
        _active.UnionWith(_window);
        _centerIdx = centre;
        _lastSwitchTime = Time.Now;
        _lastDecisionX = x;
        if (debugLogs)
            Tell($"center={_centerIdx}, window=[{first}..{last}]");
    }

    private static void Tell(FormattableString text) => Log.Info($"[SegmentRegionAll2D] {FormattableString.Invariant(text)}");
}
