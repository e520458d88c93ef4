namespace Duskfable.Desktop;

/// <summary>What is there, as somebody sees it who looks round ten times a second: to ask the scene each time would take longer than to play it.</summary>
internal static class Seen
{
    private const float Blink = 0.09f;

    private static readonly Dictionary<string, (float Looked, Entity[] Things)> Tagged = [];

    public static T[] All<T>(bool withInactive = false) where T : Component
    {
        if (IsOver(Kind<T>.Looked))
            (Kind<T>.Looked, Kind<T>.Things) = (Time.RealNow, Scene.All<T>(withInactive: true));
        return Array.FindAll(Kind<T>.Things, thing => thing != null && (withInactive || thing.Entity.ActiveInScene));
    }

    public static Entity[] AllTagged(string tag)
    {
        if (!Tagged.TryGetValue(tag, out var seen) || IsOver(seen.Looked))
            Tagged[tag] = seen = (Time.RealNow, Scene.AllTagged(tag));
        return Array.FindAll(seen.Things, static thing => thing != null && thing.ActiveInScene);
    }

    private static bool IsOver(float looked) => Time.RealNow - looked is > Blink or < 0;

    private static class Kind<T>
    {
        public static float Looked = float.PositiveInfinity;
        public static T[] Things = [];
    }
}
