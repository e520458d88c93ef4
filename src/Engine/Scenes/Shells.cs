using System.Reflection;

namespace Duskfable.Engine.Scenes;

/// <summary>What is still to be written.</summary>
public static class Shells
{
    /// <summary>The full names of all types marked as shells.</summary>
    public static string[] In(params ReadOnlySpan<Assembly> assemblies)
    {
        var names = new List<string>();
        foreach (var assembly in assemblies)
            foreach (var type in assembly.GetTypes())
                if (type.IsDefined(typeof(ShellAttribute), inherit: false))
                    names.Add(type.FullName!);
        names.Sort(StringComparer.Ordinal);
        return [.. names];
    }
}
