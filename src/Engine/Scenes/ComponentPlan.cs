using System.Collections;
using System.Reflection;

namespace Duskfable.Engine.Scenes;

/// <summary>What the engine knows about a component type, found out once.</summary>
internal sealed class ComponentPlan
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    private static readonly Dictionary<Type, ComponentPlan> Plans = [];

    private readonly Type _type;
    private ConstructorInvoker? _constructor;
    private PropertyInfo[]? _properties;
    private FieldInfo[]? _fields;

    private ComponentPlan(Type type)
    {
        _type = type;
        Order = type.GetCustomAttribute<OrderAttribute>()?.Order ?? 0;
        foreach (var callback in Enum.GetValues<Callbacks>())
            if (callback != Callbacks.None && Overrides(type, callback.ToString()))
                Callbacks |= callback;
    }

    public int Order { get; }
    /// <summary>One of the engine's own types.</summary>
    public bool IsEngines => IsOfEngine(_type);
    public Callbacks Callbacks { get; }

    public static ComponentPlan Of(Type type)
    {
        if (!Plans.TryGetValue(type, out var plan))
            Plans.Add(type, plan = new ComponentPlan(type));
        return plan;
    }

    /// <summary>A new one, as its own defaults make it.</summary>
    public Component Make()
    {
        _constructor ??= ConstructorInvoker.Create(_type.GetConstructor(Own, Type.EmptyTypes)
            ?? throw new InvalidOperationException($"{_type.Name} cannot be copied: it needs a constructor without parameters."));
        return (Component)_constructor.Invoke();
    }

    /// <summary>Takes over what content can set: public properties and fields, and private fields marked for it.</summary>
    public void Copy(Component from, Component to, EntityCopy copy)
    {
        if (_fields is null || _properties is null)
            FindMembers();
        // Events come with the fields, so that a property that reports its change finds nobody listening yet.
        foreach (var property in _properties!)
        {
            var value = CopiedValue.Copy(property.GetValue(from), copy);
            if (property.CanWrite)
                property.SetValue(to, value);
            else
                Refill((IList)property.GetValue(to)!, (IList)value!);
        }
        foreach (var field in _fields!)
            field.SetValue(to, CopiedValue.Copy(field.GetValue(from), copy));
    }

    private void FindMembers()
    {
        var properties = new List<PropertyInfo>();
        var fields = new List<FieldInfo>();
        for (var type = _type; type != typeof(object); type = type.BaseType!)
        {
            fields.InsertRange(0, type.GetFields(Own).Where(f => SceneMembers.IsSettable(f) && IsCopied(f, f.FieldType)));
            var settable = type.GetProperties(Own).Where(p => SceneMembers.IsSettable(p) && IsCopied(p, p.PropertyType)
                && p.GetMethod!.GetBaseDefinition().DeclaringType == type);
            if (IsOfEngine(type))
                properties.InsertRange(0, settable);
            else
                // What a property of the game does when it is set needs a living component: only its value is taken over.
                fields.AddRange(settable.Select(p => type.GetField($"<{p.Name}>k__BackingField", Own)).OfType<FieldInfo>());
        }
        (_properties, _fields) = ([.. properties], [.. fields]);
    }

    private static bool IsOfEngine(Type type) => type.Assembly == typeof(Component).Assembly;

    private static bool IsCopied(MemberInfo member, Type type) =>
        !member.IsDefined(typeof(NotCopiedAttribute)) && CopiedValue.IsCopied(type);

    private static void Refill(IList list, IList values)
    {
        list.Clear();
        foreach (var value in values)
            list.Add(value);
    }

    private static bool Overrides(Type type, string callback)
    {
        var root = typeof(Component).GetMethod(callback, Own)!;
        for (var t = type; t != typeof(Component); t = t.BaseType!)
            foreach (var method in t.GetMember(callback, MemberTypes.Method, Own))
                if (((MethodInfo)method).GetBaseDefinition() == root)
                    return true;
        return false;
    }
}
