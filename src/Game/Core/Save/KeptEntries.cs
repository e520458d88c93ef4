using System.Reflection;

namespace Duskfable.Game;

/// <summary>
/// The entries that outlive a game, by the marks where their names are declared. All others belong to the game and end with it.
/// </summary>
internal static class KeptEntries
{
    /// <summary>So begin the marks by which the copies of the save are compared.</summary>
    private const string MarksOfTheSave = "_cs_";

    public static readonly HashSet<string> PaidFor = NamesWith<PaidForAttribute>();
    private static readonly HashSet<string> OfTheDevice = NamesWith<OfTheDeviceAttribute>();

    public static bool IsOfTheDevice(string key) => OfTheDevice.Contains(key) || key.StartsWith(MarksOfTheSave, StringComparison.Ordinal);

    private static HashSet<string> NamesWith<T>() where T : Attribute =>
    [
        .. typeof(KeptEntries).Assembly.GetTypes()
            .SelectMany(static type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            .Where(static field => field.IsDefined(typeof(T)))
            .SelectMany(static field => field.GetValue(null) as string[] ?? [(string)field.GetValue(null)!]),
    ];
}
