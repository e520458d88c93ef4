using System.Buffers;
using System.Collections;
using System.Reflection;
using System.Text;
using System.Text.Json;

namespace Duskfable.Engine.Maps;

/// <summary>
/// The project file of the Tiled editor, which offers every prefab as a class with the fields that a map may set and their defaults.
/// Written from the code, so that it never tells a level designer anything else.
/// </summary>
public static class TiledProject
{
    /// <summary>What designers draw with: it stays apart from the editor's own grey.</summary>
    private const string Colour = "#ffffc861";

    public static void Write(string file) => File.WriteAllText(file, Text());

    /// <summary>One class a line, so that a change of one is a small one. Needs a running game: prefabs are built to see what is on them.</summary>
    internal static string Text()
    {
        var types = new List<string>();
        var enums = new SortedDictionary<string, Type>(StringComparer.Ordinal);
        foreach (var name in Prefabs.Names.Order(StringComparer.Ordinal))
            types.Add(Line(json => WriteClass(json, name, enums)));
        foreach (var (name, type) in enums)
            types.Add(Line(json => WriteEnum(json, name, type)));
        return $$"""
            {
            "automappingRulesFile": "", "commands": [], "compatibilityVersion": 1100, "extensionsPath": "extensions", "folders": ["."],
            "propertyTypes": [
            {{string.Join(",\n", types)}}
            ]
            }

            """;
    }

    private static string Line(Action<Utf8JsonWriter> write)
    {
        var buffer = new ArrayBufferWriter<byte>();
        using (var json = new Utf8JsonWriter(buffer))
            write(json);
        return Encoding.UTF8.GetString(buffer.WrittenSpan);
    }

    /// <summary>The editor knows each by a number. Made of the name, it stays as it is when another one is added.</summary>
    private static uint IdOf(string name)
    {
        const uint prime = 16777619, most = int.MaxValue;
        return name.Aggregate(2166136261, static (id, letter) => unchecked((id ^ letter) * prime)) & most;
    }

    private static void WriteClass(Utf8JsonWriter json, string name, SortedDictionary<string, Type> enums)
    {
        json.WriteStartObject();
        json.WriteNumber("id", IdOf(name));
        json.WriteString("name", name);
        json.WriteString("type", "class");
        json.WriteString("color", Colour);
        json.WriteBoolean("drawFill", true);
        json.WriteStartArray("members");
        foreach (var field in Fields(Prefabs.Build(name)!))
            WriteMember(json, field, enums);
        json.WriteEndArray();
        json.WriteStartArray("useAs");
        json.WriteStringValue("object");
        json.WriteEndArray();
        json.WriteEndObject();
    }

    private static void WriteEnum(Utf8JsonWriter json, string name, Type type)
    {
        json.WriteStartObject();
        json.WriteNumber("id", IdOf(name));
        json.WriteString("name", name);
        json.WriteString("type", "enum");
        json.WriteString("storageType", "string");
        json.WriteStartArray("values");
        foreach (var value in Enum.GetNames(type))
            json.WriteStringValue(value);
        json.WriteEndArray();
        json.WriteBoolean("valuesAsFlags", false);
        json.WriteEndObject();
    }

    /// <summary>The game's own fields of a prefab, by the names that a map uses: a second one of a name carries its component's.</summary>
    private static IEnumerable<(string Name, Type Type, object? Value)> Fields(Entity entity)
    {
        var taken = new HashSet<string>();
        foreach (var component in entity.GetAll<Component>())
        {
            foreach (var member in MapValues.Offered(component.GetType()))
            {
                if (member.DeclaringType!.Assembly == typeof(Component).Assembly)
                    continue;
                var type = MapValues.TypeOf(member);
                if (KindOf(type) is not { } kind)
                    continue;
                var value = member is FieldInfo field ? field.GetValue(component) : ((PropertyInfo)member).GetValue(component);
                // What the prefab has wired by itself is no business of a map's, but for another prefab in a field that is marked for it.
                if (kind == "object" && value is not (null or ICollection { Count: 0 }))
                {
                    if (!member.IsDefined(typeof(OnMapAttribute)) || value is not Entity template || Prefabs.NameOf(template) is not { } prefab)
                        continue;
                    (type, value) = (typeof(string), prefab);
                }
                var name = taken.Add(member.Name) ? member.Name : $"{component.GetType().Name}.{member.Name}";
                yield return (name, type, value);
            }
        }
    }

    private static void WriteMember(Utf8JsonWriter json, (string Name, Type Type, object? Value) field, SortedDictionary<string, Type> enums)
    {
        json.WriteStartObject();
        json.WriteString("name", field.Name);
        json.WriteString("type", KindOf(field.Type));
        if (field.Type.IsEnum)
        {
            enums[field.Type.Name] = field.Type;
            json.WriteString("propertyType", field.Type.Name);
        }
        switch (field.Value)
        {
            case bool value: json.WriteBoolean("value", value); break;
            case float value: json.WriteNumber("value", float.IsFinite(value) ? value : 0); break;
            case double value: json.WriteNumber("value", double.IsFinite(value) ? value : 0); break;
            case Color value: json.WriteString("value", $"#{value.A:x2}{value.R:x2}{value.G:x2}{value.B:x2}"); break;
            case Vector2 value: json.WriteString("value", FormattableString.Invariant($"{value.X}, {value.Y}")); break;
            case Vector3 value: json.WriteString("value", FormattableString.Invariant($"{value.X}, {value.Y}, {value.Z}")); break;
            case int or short or byte: json.WriteNumber("value", Convert.ToInt32(field.Value, null)); break;
            case Enum or string: json.WriteString("value", field.Value.ToString()); break;
            case null when field.Type == typeof(string): json.WriteString("value", ""); break;
            default: json.WriteNumber("value", 0); break;
        }
        json.WriteEndObject();
    }

    /// <summary>The editor's word for a type, or null for what no map can say.</summary>
    private static string? KindOf(Type type)
    {
        if (type == typeof(bool))
            return "bool";
        if (type == typeof(int) || type == typeof(short) || type == typeof(byte))
            return "int";
        if (type == typeof(float) || type == typeof(double))
            return "float";
        if (type == typeof(Color))
            return "color";
        if (type == typeof(string) || type.IsEnum || type == typeof(Vector2) || type == typeof(Vector3))
            return "string";
        // A list is offered as its first thing; a map adds more as "field[1]".
        type = MapValues.ItemOf(type) ?? type;
        return type == typeof(Entity) || typeof(Component).IsAssignableFrom(type) ? "object" : null;
    }
}
