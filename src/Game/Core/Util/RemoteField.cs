using System.Reflection;

namespace Duskfable.Game;

/// <summary>A number that another component keeps in a field, found by the field's name.</summary>
public class RemoteField<T> where T : struct
{
    private const BindingFlags AnyInstanceField = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private FieldInfo? _field;
    private (Type? Type, string Name) _found;

    public Component? targetScript;
    public string fieldName = "";

    /// <summary>Zero, and deaf to writes, without a target or such a field.</summary>
    public T Value
    {
        get => Field?.GetValue(targetScript) is T value ? value : default;
        set
        {
            if (Field is { } link && link.FieldType == typeof(T))
                link.SetValue(targetScript, value);
        }
    }

    private FieldInfo? Field
    {
        get
        {
            if (targetScript == null)
                return null;

            var wanted = (targetScript.GetType(), fieldName);
            if (_found != wanted)
            {
                _found = wanted;
                _field = Find(wanted);
            }
            return _field;
        }
    }

    /// <summary>Private fields of a base class are told only by the base class itself.</summary>
    private static FieldInfo? Find((Type Type, string Name) wanted)
    {
        for (var type = wanted.Type; type != null; type = type.BaseType)
            if (type.GetField(wanted.Name, AnyInstanceField) is { } field)
                return field;
        return null;
    }
}
