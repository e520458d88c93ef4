using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Duskfable.Engine.Scenes;

/// <summary>How values of one type are taken over into a copy, found out once a type.</summary>
internal sealed class CopiedValue
{
    private const BindingFlags Fields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    private static readonly Dictionary<Type, CopiedValue> Known = [];

    private readonly Kind _kind;
    private readonly Type _type;
    private FieldInfo[]? _inner;

    private CopiedValue(Type type) => (_type, _kind) = (type, KindOf(type));

    /// <summary>False for what has no meaning in a copy, such as listeners that code has added or a cache.</summary>
    public static bool IsCopied(Type type) => Of(type)._kind != Kind.Fresh;

    public static object? Copy(object? value, EntityCopy copy) => value is null ? null : Of(value.GetType()).CopyOf(value, copy);

    private static CopiedValue Of(Type type)
    {
        if (!Known.TryGetValue(type, out var known))
            Known.Add(type, known = new CopiedValue(type));
        return known;
    }

    private object CopyOf(object value, EntityCopy copy)
    {
        switch (_kind)
        {
            case Kind.Linked:
                return copy.Twin(value)!;
            case Kind.Knowing:
                return ((ICopied)value).CopyFor(copy);
            case Kind.List:
                var list = value is Array array ? (IList)array.Clone() : (IList)Activator.CreateInstance(_type, value)!;
                if (!IsPlain(_type.IsArray ? _type.GetElementType()! : _type.GetGenericArguments()[0]))
                    for (var i = 0; i < list.Count; i++)
                        list[i] = Copy(list[i], copy);
                return list;
            case Kind.Record:
                return copy.TwinOf(value) ?? CopyRecord(value, copy);
            default:
                return value;
        }
    }

    private object CopyRecord(object value, EntityCopy copy)
    {
        var twin = Clone(value);
        // Records may refer to each other, in circles even.
        if (!_type.IsValueType)
            copy.Remember(value, twin);
        foreach (var field in _inner ??= InnerFields())
            field.SetValue(twin, Copy(field.GetValue(value), copy));
        return twin;
    }

    private FieldInfo[] InnerFields()
    {
        var fields = new List<FieldInfo>();
        for (var type = _type; type is not null && type != typeof(object); type = type.BaseType)
            foreach (var field in type.GetFields(Fields))
                if (!IsPlain(field.FieldType))
                    fields.Add(field);
        return [.. fields];
    }

    private static Kind KindOf(Type type)
    {
        if (IsPlain(type))
            return Kind.Shared;
        if (typeof(Component).IsAssignableFrom(type) || type == typeof(Entity) || type.IsInterface || type == typeof(object))
            return Kind.Linked;
        if (typeof(ICopied).IsAssignableFrom(type))
            return Kind.Knowing;
        if (type.IsArray || type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            return Kind.List;
        if (typeof(Delegate).IsAssignableFrom(type))
            return Kind.Fresh;
        if (type.IsValueType)
            return Kind.Record;
        // The engine's own data (pictures, clips, sounds) is there once; the system's collections and handles are an owner's private affair.
        if (type.Assembly == typeof(Entity).Assembly || type.IsDefined(typeof(SharedAttribute)))
            return Kind.Shared;
        return type.Namespace?.StartsWith("System", StringComparison.Ordinal) == true ? Kind.Fresh : Kind.Record;
    }

    private static bool IsPlain(Type type) => type == typeof(string) || type.IsPrimitive || type.IsEnum || PlainStructs(type);

    private static bool PlainStructs(Type type) => type.IsValueType && !(bool)HasReferences.MakeGenericMethod(type).Invoke(null, null)!;

    private static readonly MethodInfo HasReferences =
        typeof(RuntimeHelpers).GetMethod(nameof(RuntimeHelpers.IsReferenceOrContainsReferences))!;

    private static readonly Func<object, object> Clone =
        typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!.CreateDelegate<Func<object, object>>();

    private enum Kind { Shared, Linked, Knowing, List, Record, Fresh }
}
