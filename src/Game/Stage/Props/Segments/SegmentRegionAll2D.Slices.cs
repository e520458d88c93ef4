namespace Duskfable.Game;

/// <summary>The slices: how they are cut, what belongs to each, and how it is switched.</summary>
public partial class SegmentRegionAll2D
{
    /// <summary>Of a stage without a picture, up and down.</summary>
    private const float EmptyHeight = 10;

    private static readonly List<Collider> Found = [];

    /// <summary>What a slice has switched off, so that only this is switched on again: an opened door must not come back.</summary>
    private readonly HashSet<Component> _asleep = [];
    private readonly HashSet<Entity> _asleepThings = [];
    private Renderer[] _renderers = [];

    private bool FindPlaces()
    {
        if (levelRoot == null && autoFindLevelRootByTag)
            levelRoot = Scene.FirstTagged(levelRootTag)?.Transform!;
        if (player == null)
            player = Scene.First<NinjaMovementScript>()?.Transform!;
        var missing = levelRoot == null ? "Missing LevelRoot!" : player == null ? "Missing Player!"
            : startMarker == null || endMarker == null ? "Need startMarker & endMarker!" : null;
        if (missing != null)
            Log.Error($"[SegmentRegionAll2D] {missing}", this);
        return missing == null;
    }

    private void MeasureHeight()
    {
        _renderers = levelRoot.Entity.GetAllDown<Renderer>(withInactive: true);
        if (!autoComputeVerticalFromRoot)
        {
            (_yMin, _yMax) = (MathF.Min(manualYMin, manualYMax), MathF.Max(manualYMin, manualYMax));
            return;
        }
        var (low, high) = (-EmptyHeight, EmptyHeight);
        if (_renderers.Length > 0)
        {
            low = _renderers.Min(renderer => Room(renderer).Min.Y);
            high = _renderers.Max(renderer => Room(renderer).Max.Y);
        }
        (_yMin, _yMax) = (low - verticalPadding, high + verticalPadding);
    }

    private void Cut()
    {
        (_xStart, _xEnd) = (startMarker.Position.X, endMarker.Position.X);
        if (_xEnd < _xStart)
            (_xStart, _xEnd) = (_xEnd, _xStart);
        if (divideMode == SegmentDivideMode.ByWidth)
            segments = Math.Max(1, (int)MathF.Ceiling((_xEnd - _xStart) / MathF.Max(segmentWidth, 0.01f)));
        _segWidth = MathF.Max(0.0001f, (_xEnd - _xStart) / Math.Max(segments, 1));

        _slices.Clear();
        var left = _xStart;
        for (var i = 0; i < segments; i++, left += _segWidth)
        {
            var right = i == segments - 1 ? _xEnd : left + _segWidth;
            _slices.Add(new Slice { minX = left, maxX = right, centerX = (left + right) / 2 });
        }
    }

    public void RegisterAllSlices()
    {
        for (var i = 0; i < _slices.Count; i++)
            RegisterSlice(i);
    }

    public void DeactivateAllSlices()
    {
        _window.Clear();
        for (var i = 0; i < _slices.Count; i++)
            SetSliceActive(i, false);
    }

    public void RegisterSlice(int i)
    {
        var slice = _slices[i];
        slice.targets.Clear();
        slice.gos.Clear();
        var box = slice.Bounds(_yMin, _yMax);
        var byColliders = toggleRenderers && !findRenderersByBounds;
        if (toggleColliders || toggleRigidbodies || toggleGameObjects || byColliders)
        {
            Physics.BoxAll(box.Centre, box.Size, Found);
            foreach (var collider in Found)
                if (IsUnderRoot(collider.Transform))
                    Take(slice, collider, byColliders);
        }
        if (toggleRenderers && findRenderersByBounds)
            TakeSeen(slice, box);

        if (!debugLogs)
            return;
        int Of<T>() => slice.targets.Count(target => target is T);
        var things = slice.gos.Count;
        Tell($"slice#{i}: T={slice.targets.Count}, G={things}, R={Of<Renderer>()}, C={Of<Collider>()}, RB={Of<Body>()}, GO={things}");
    }

    public bool IsUnderRoot(Transform thing)
    {
        if (levelRoot == null)
            return true;
        for (var entity = thing.Entity; entity is not null; entity = entity.Parent)
            if (entity == levelRoot.Entity)
                return true;
        return false;
    }

    public void SetSliceActive(int i, bool on)
    {
        if (toggleGameObjects)
            SwitchThings(i, on);
        else
            SwitchParts(i, on);
    }

    private void SwitchThings(int i, bool on)
    {
        foreach (var thing in _slices[i].gos)
        {
            if (thing == null || !(on ? _asleepThings.Remove(thing) : thing.Active && !IsHeldBeside(i, thing)))
                continue;
            thing.Active = on;
            if (!on)
                _asleepThings.Add(thing);
        }
    }

    private void SwitchParts(int i, bool on)
    {
        foreach (var part in _slices[i].targets)
        {
            if (part == null || !(on ? _asleep.Remove(part) : IsOn(part) && !IsHeldBeside(i, part)))
                continue;
            SetOn(part, on);
            if (!on)
                _asleep.Add(part);
        }
    }

    private void Take(Slice slice, Collider collider, bool withRenderers)
    {
        if (toggleRigidbodies && collider.Body is { } body && IsUnderRoot(body.Transform))
            slice.targets.Add(body);
        if (Wanders(collider))
            return;
        if (toggleColliders)
            slice.targets.Add(collider);
        if (withRenderers)
            slice.targets.UnionWith(collider.Entity.GetAllDown<Renderer>(withInactive: true));
        if (toggleGameObjects)
            slice.gos.Add(collider.Entity);
    }

    private void TakeSeen(Slice slice, Bounds box)
    {
        foreach (var renderer in _renderers)
        {
            if (renderer == null || Wanders(renderer) || !Room(renderer).Overlaps(box))
                continue;
            slice.targets.Add(renderer);
            if (toggleGameObjects)
                slice.gos.Add(renderer.Entity);
        }
    }

    /// <summary>What has nothing to show yet, such as smoke before the fire, counts where it stands.</summary>
    private static Bounds Room(Renderer renderer)
    {
        if (renderer.Bounds is var bounds && bounds.Size != Vector2.Zero)
            return bounds;
        var place = renderer.Transform.Position.Flat();
        return new Bounds(place, place);
    }

    private static bool Wanders(Component thing) =>
        thing.GetUp<Body>() is not null || thing.GetUp<Tween>() is not null || thing.GetUp<ITravels>() is not null;

    /// <summary>A long floor lies in several slices: it stays while one of them is wanted.</summary>
    private bool IsHeldBeside(int i, Component target)
    {
        foreach (var other in _window)
            if (other != i && _slices[other].targets.Contains(target))
                return true;
        return false;
    }

    private bool IsHeldBeside(int i, Entity thing)
    {
        foreach (var other in _window)
            if (other != i && _slices[other].gos.Contains(thing))
                return true;
        return false;
    }

    private static bool IsOn(Component target) => target is Body body ? body.Simulated : target.Running;

    private static void SetOn(Component target, bool on)
    {
        if (target is Body body)
            body.Simulated = on;
        else
            target.Running = on;
    }
}
