namespace Duskfable.Engine.Animation;

/// <summary>
/// One thing that a clip changes. The path leads from the animator's entity to the one that is changed; "" is the animator's own.
/// Values that can't be mixed change at their key.
/// </summary>
public abstract class ClipTrack(string path)
{
    internal string Path { get; } = path;

    /// <summary>What the track changes on this entity; null when it isn't there.</summary>
    internal abstract object? Target(Entity entity);
    internal abstract void Apply(object target, float time);

    // ---- local pose ----

    public static ClipTrack Move(string path, params ClipKey<Vector2>[] keys) =>
        Make<Transform, Vector2>(path, keys, Vector2.Lerp, (target, place) => target.LocalPosition = place.Deep(target.LocalPosition.Z));

    /// <summary>Degrees about z.</summary>
    public static ClipTrack Turn(string path, params ClipKey<float>[] keys) =>
        Make<Transform, float>(path, keys, MathHelper.Lerp, (target, angle) => target.LocalAngles = target.LocalAngles with { Z = angle });

    public static ClipTrack Resize(string path, params ClipKey<Vector2>[] keys) =>
        Make<Transform, Vector2>(path, keys, Vector2.Lerp, (target, size) => target.Scale = size.Deep(target.Scale.Z));

    // ---- looks ----

    public static ClipTrack Colour(string path, params ClipKey<Color>[] keys) => new Colouring(path, keys);

    /// <summary>The opacity of a <see cref="Group"/>.</summary>
    public static ClipTrack Alpha(string path, params ClipKey<float>[] keys) =>
        Make<Group, float>(path, keys, MathHelper.Lerp, (target, alpha) => target.Alpha = alpha);

    /// <summary>Sprites by their names, such as "stage/jar".</summary>
    public static ClipTrack Picture(string path, params ClipKey<string>[] keys) => new Showing(path, keys);

    // ---- switches ----

    public static ClipTrack Active(string path, params ClipKey<bool>[] keys) =>
        Make<Entity, bool>(path, keys, null, (target, active) => target.Active = active);

    public static ClipTrack Solid(string path, params ClipKey<bool>[] keys) =>
        Make<Collider, bool>(path, keys, null, (target, solid) => target.Running = solid);

    private static Track<TTarget, TValue> Make<TTarget, TValue>(
        string path, ClipKey<TValue>[] keys, Func<TValue, TValue, float, TValue>? mix, Action<TTarget, TValue> set) where TTarget : class =>
        new(path, keys, mix, set);

    private class Track<TTarget, TValue>(string path, ClipKey<TValue>[] keys, Func<TValue, TValue, float, TValue>? mix, Action<TTarget, TValue> set)
        : ClipTrack(path) where TTarget : class
    {
        internal override object? Target(Entity entity) => typeof(TTarget) == typeof(Entity) ? entity : entity.Get<TTarget>();
        internal override void Apply(object target, float time) => set((TTarget)target, At(time));

        private TValue At(float time)
        {
            var next = 0;
            while (next < keys.Length && keys[next].Time <= time)
                next++;
            if (next == 0)
                return keys[0].Value;
            var from = keys[next - 1];
            if (next == keys.Length || mix is null)
                return from.Value;
            var to = keys[next];
            return mix(from.Value, to.Value, to.Ease.At((time - from.Time) / (to.Time - from.Time)));
        }
    }

    private sealed class Colouring(string path, ClipKey<Color>[] keys) : Track<object, Color>(path, keys, Color.Lerp, Set)
    {
        internal override object? Target(Entity entity) => entity.Get<Renderer>() ?? (object?)entity.Get<Graphic>();

        private static void Set(object target, Color colour)
        {
            if (target is Renderer renderer)
                renderer.Colour = colour;
            else
                ((Graphic)target).Colour = colour;
        }
    }

    private sealed class Showing(string path, ClipKey<string>[] keys) : Track<object, string>(path, keys, null, Set)
    {
        internal override object? Target(Entity entity) => entity.Get<SpriteRenderer>() ?? (object?)entity.Get<Image>();

        private static void Set(object target, string name)
        {
            var sprite = Pictures.Find(name);
            if (target is SpriteRenderer renderer)
                renderer.Sprite = sprite;
            else
                ((Image)target).Sprite = sprite;
        }
    }
}
