using System.Collections;
using System.Reflection;

namespace Duskfable.Engine.Scenes;

/// <summary>What content may set on a thing, by hand, from a map or by copying.</summary>
internal static class SceneMembers
{
    /// <summary>Public fields and properties, private fields marked for it, and lists that are filled instead of replaced.</summary>
    public static bool IsSettable(MemberInfo member) => member switch
    {
        FieldInfo field => !field.IsInitOnly && (field.IsPublic || field.IsDefined(typeof(SceneFieldAttribute))),
        PropertyInfo { GetMethod.IsPublic: true } property => property.GetIndexParameters().Length == 0
            && (property.SetMethod is { IsPublic: true } || typeof(IList).IsAssignableFrom(property.PropertyType) && !property.PropertyType.IsArray),
        _ => false,
    };
}
