using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.Json;

namespace Duskfable.Engine.Maps;

/// <summary>
/// Sets the fields of an entity's components from a map's properties. A property is called like the field, or
/// "Component.field" where several components have one of that name; "field[2]" is one place of a list.
/// </summary>
internal static class MapValues
{
    private const BindingFlags Members = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance;

    /// <param name="objects">What the map's object numbers stand for: an entity or a path.</param>
    public static void Set(Entity entity, TiledProperty property, IReadOnlyDictionary<int, object> objects, MapPlace place)
    {
        var name = property.Name;
        var index = -1;
        if (name.EndsWith(']') && name.IndexOf('[') is > 0 and var open)
        {
            if (!int.TryParse(name.AsSpan(open + 1, name.Length - open - 2), out index) || index is < 0 or > 999)
            {
                place.Report("a place in a list is written like targets[0]");
                return;
            }
            name = name[..open];
        }

        if (Find(entity, name) is not var (target, member))
        {
            place.Report($"no component has such a field; there are {string.Join(", ", Names(entity))}");
            return;
        }

        try
        {
            var type = TypeOf(member);
            if (index < 0)
                Write(target, member, Convert(property.Value, type, objects));
            else
                SetAt(target, member, type, index, property.Value, objects);
        }
        catch (TargetInvocationException refused) when (refused.InnerException is { } mistake)
        {
            place.Report(mistake.Message);
        }
        catch (Exception mistake) when (mistake is
            FormatException or InvalidOperationException or ArgumentException or OverflowException or KeyNotFoundException)
        {
            place.Report(mistake.Message);
        }
    }

    /// <summary>All fields are set: what its components can't use of them is told.</summary>
    public static void Finish(Entity entity, MapPlace place)
    {
        foreach (var component in entity.GetAll<Component>())
        {
            try
            {
                (component as IAfterLoad)?.AfterLoad();
            }
            catch (Exception mistake) when (mistake is FormatException or InvalidOperationException or KeyNotFoundException)
            {
                place.Report(mistake.Message);
            }
        }
    }

    /// <summary>Gives a rectangle's size to whatever of the entity can be stretched. False when nothing can.</summary>
    public static bool SetSize(Entity entity, Vector2 size)
    {
        var found = false;
        foreach (var component in entity.GetAll<Component>())
        {
            if (component.GetType().GetProperty("Size") is not { CanWrite: true } member)
                continue;
            if (member.PropertyType != typeof(Vector2) && member.PropertyType != typeof(Vector2?))
                continue;
            member.SetValue(component, size);
            found = true;
        }
        return found;
    }

    /// <summary>Gives a line's corners to the field that takes a path.</summary>
    public static bool SetPath(Entity entity, MapPath path)
    {
        foreach (var name in (ReadOnlySpan<string>)["path", "points", "Points"])
        {
            if (Find(entity, name) is not var (target, member))
                continue;
            Write(target, member, path.As(TypeOf(member)));
            return true;
        }
        return false;
    }

    /// <summary>The fields that a map is offered of a component: those marked for it, else all that content can set.</summary>
    public static IEnumerable<MemberInfo> Offered(Type component)
    {
        var settable = component.GetMembers(Members).Where(SceneMembers.IsSettable).ToArray();
        var marked = Array.FindAll(settable, member => member.IsDefined(typeof(OnMapAttribute)));
        return marked.Length > 0 ? marked : settable;
    }

    public static Type TypeOf(MemberInfo member) => member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;

    private static (object Target, MemberInfo Member)? Find(Entity entity, string name)
    {
        string? type = null;
        if (name.IndexOf('.') is > 0 and var dot)
            (type, name) = (name[..dot], name[(dot + 1)..]);

        foreach (var component in entity.GetAll<Component>())
        {
            if (type is not null && !IsCalled(component.GetType(), type))
                continue;
            if (Member(component.GetType(), name) is { } member)
                return (component, member);
        }
        return type is null && Member(typeof(Entity), name) is { } own ? (entity, own) : null;
    }

    private static bool IsCalled(Type? type, string name)
    {
        for (; type is not null; type = type.BaseType)
        {
            if (type.Name == name)
                return true;
        }
        return false;
    }

    private static MemberInfo? Member(Type? type, string name)
    {
        for (; type is not null && type != typeof(object); type = type.BaseType)
        {
            foreach (var member in type.GetMember(name, Members | BindingFlags.DeclaredOnly))
            {
                if (SceneMembers.IsSettable(member))
                    return member;
            }
        }
        return null;
    }

    private static IEnumerable<string> Names(Entity entity) => entity.GetAll<Component>()
        .Where(c => c is not Transform)
        .SelectMany(c => Offered(c.GetType()).Where(m => m.DeclaringType != typeof(Component)).Select(m => m.Name))
        .Distinct();

    private static void Write(object target, MemberInfo member, object? value)
    {
        switch (member)
        {
            case FieldInfo field:
                field.SetValue(target, value);
                break;
            case PropertyInfo { CanWrite: true } property:
                property.SetValue(target, value);
                break;
            case PropertyInfo property when property.GetValue(target) is IList list && value is IList values: // a list without a setter
                list.Clear();
                foreach (var item in values)
                    list.Add(item);
                break;
        }
    }

    private static void SetAt(object target, MemberInfo member, Type type, int index, JsonElement value, IReadOnlyDictionary<int, object> objects)
    {
        if (ItemOf(type) is not { } item)
            throw new FormatException("the field is not a list");
        var old = (member is FieldInfo field ? field.GetValue(target) : ((PropertyInfo)member).GetValue(target)) as IList;
        var items = new List<object?>();
        if (old is not null)
            items.AddRange(old.Cast<object?>());
        while (items.Count <= index)
            items.Add(item.IsValueType ? Activator.CreateInstance(item) : null);
        items[index] = Convert(value, item, objects);
        Write(target, member, ListOf(type, item, items));
    }

    /// <summary>What a list holds; null for anything else.</summary>
    public static Type? ItemOf(Type type) =>
        type.IsArray ? type.GetElementType() :
        type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;

    internal static IList ListOf(Type type, Type item, IReadOnlyList<object?> items)
    {
        var list = type.IsArray ? Array.CreateInstance(item, items.Count) : (IList)Activator.CreateInstance(type)!;
        for (var i = 0; i < items.Count; i++)
        {
            if (type.IsArray)
                list[i] = items[i];
            else
                list.Add(items[i]);
        }
        return list;
    }

    private static object? Convert(JsonElement value, Type type, IReadOnlyDictionary<int, object> objects)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string))
            return value.ToString();
        if (type == typeof(bool))
            return value.GetBoolean();
        if (type.IsEnum)
            return ParseName(value.ToString(), type);
        if (type == typeof(Color))
            return ParseColour(value.GetString()!);
        if (type == typeof(Vector2))
            return ParseNumbers(value, 2) is var v ? new Vector2(v[0], v[1]) : default;
        if (type == typeof(Vector3))
            return ParseNumbers(value, 3) is var w ? new Vector3(w[0], w[1], w[2]) : default;
        if (type.IsPrimitive)
        {
            if (value.ValueKind != JsonValueKind.Number)
                throw new FormatException($"\"{value}\" is no number: set the property's type to {(IsFraction(type) ? "float" : "int")}");
            var number = value.GetDouble();
            if (!IsFraction(type) && number != Math.Truncate(number))
                throw new FormatException($"{value} is no whole number");
            return System.Convert.ChangeType(number, type, CultureInfo.InvariantCulture);
        }

        if (value.ValueKind == JsonValueKind.Number)
            return Refer(value.GetInt32(), type, objects);
        if (value.ValueKind != JsonValueKind.String)
            throw new FormatException($"a value of this kind does not fit a {type.Name}");

        var text = value.GetString()!;
        if (text.Length == 0)
            return null;
        if (type == typeof(Sprite))
            return Assets.Expect<Sprite>(text);
        if (type == typeof(AudioClip))
            return Assets.Expect<AudioClip>(text);
        if (type == typeof(AssetReference<AudioClip>))
        {
            Assets.Expect<AudioClip>(text);
            return new AssetReference<AudioClip>(text);
        }
        if (typeof(Component).IsAssignableFrom(type) || type == typeof(Entity) || type.IsInterface)
            return As(Prefabs.Get(text), type);
        if (ItemOf(type) is { } item && !typeof(Component).IsAssignableFrom(item))
            return ListOf(type, item, [.. text.Split(',', StringSplitOptions.TrimEntries).Select(part => ConvertText(part, item))]);
        throw new FormatException($"\"{text}\" does not fit a {type.Name}");
    }

    private static object ConvertText(string text, Type type) =>
        type.IsEnum ? ParseName(text, type) : System.Convert.ChangeType(text, type, CultureInfo.InvariantCulture);

    private static bool IsFraction(Type type) => type == typeof(float) || type == typeof(double);

    private static object ParseName(string text, Type type) => Enum.TryParse(type, text, out var value) && Enum.IsDefined(type, value)
        ? value
        : throw new FormatException($"\"{text}\" is none of {string.Join(", ", Enum.GetNames(type))}");

    private static object? Refer(int id, Type type, IReadOnlyDictionary<int, object> objects)
    {
        if (id == 0)
            return ItemOf(type) is { } nothing ? ListOf(type, nothing, []) : null;
        if (!objects.TryGetValue(id, out var thing))
            throw new FormatException($"there is no object {id} on this map");
        if (thing is MapPath path)
            return path.As(type);
        if (ItemOf(type) is { } item)
            return ListOf(type, item, [As((Entity)thing, item)]);
        return As((Entity)thing, type);
    }

    private static object As(Entity entity, Type type)
    {
        if (type.IsInstanceOfType(entity))
            return entity;
        return entity.GetAllDown<Component>(withInactive: true).FirstOrDefault(type.IsInstanceOfType)
            ?? throw new FormatException($"\"{entity.Name}\" has no {type.Name}");
    }

    /// <summary>#AARRGGBB or #RRGGBB, as the editor writes it.</summary>
    private static Color ParseColour(string text)
    {
        var bits = uint.Parse(text.AsSpan().TrimStart('#'), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        var alpha = text.TrimStart('#').Length > 6 ? (byte)(bits >> 24) : byte.MaxValue;
        return new Color((byte)(bits >> 16), (byte)(bits >> 8), (byte)bits, alpha);
    }

    private static float[] ParseNumbers(JsonElement value, int count)
    {
        var parts = value.ToString().Split(',', StringSplitOptions.TrimEntries);
        if (parts.Length != count)
            throw new FormatException($"write {count} numbers with commas between");
        return [.. parts.Select(part => float.Parse(part, CultureInfo.InvariantCulture))];
    }
}
