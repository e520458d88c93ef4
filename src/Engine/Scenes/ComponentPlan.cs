using System.Reflection;

namespace Duskfable.Engine.Scenes;

/// <summary>What the engine knows about a component type, found out once.</summary>
internal sealed class ComponentPlan
{
    private static readonly Dictionary<Type, ComponentPlan> Plans = [];

    private ComponentPlan(Type type)
    {
        Order = type.GetCustomAttribute<OrderAttribute>()?.Order ?? 0;
        foreach (var callback in Enum.GetValues<Callbacks>())
            if (callback != Callbacks.None && Overrides(type, callback.ToString()))
                Callbacks |= callback;
    }

    public int Order { get; }
    public Callbacks Callbacks { get; }

    public static ComponentPlan Of(Type type)
    {
        if (!Plans.TryGetValue(type, out var plan))
            Plans.Add(type, plan = new ComponentPlan(type));
        return plan;
    }

    private static bool Overrides(Type type, string callback)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var root = typeof(Component).GetMethod(callback, Own)!;
        for (var t = type; t != typeof(Component); t = t.BaseType!)
            foreach (var method in t.GetMember(callback, MemberTypes.Method, Own))
                if (((MethodInfo)method).GetBaseDefinition() == root)
                    return true;
        return false;
    }
}
