using System.Reflection;
using System.Runtime.ExceptionServices;

namespace Duskfable.Engine.Scenes;

/// <summary>
/// An operation of a component type as messages, delayed calls, animation events and bound listeners call it: by its name.
/// It takes one argument or none. Operations with more neither receive nor hide; of the others, the most derived class that
/// declares the name hides its bases'.
/// </summary>
internal sealed class Operation
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    private static readonly Dictionary<(Type, string), Operation?> Known = [];

    private readonly MethodInvoker? _plain;
    private readonly Taker[] _takers;

    private Operation(MethodInvoker? plain, Taker[] takers) => (_plain, _takers) = (plain, takers);

    /// <summary>Null when the type has no such operation.</summary>
    public static Operation? Find(Type type, string name)
    {
        if (!Known.TryGetValue((type, name), out var operation))
            Known.Add((type, name), operation = Search(type, name));
        return operation;
    }

    /// <summary>
    /// Calls it on a component. An argument goes to the declaration that takes it, else it is dropped; without one, a lone parameter gets
    /// its default value. False when the argument fits nothing.
    /// </summary>
    public bool Call(Component target, object? argument)
    {
        object? result;
        try
        {
            if (argument is not null && Fitting(ref argument) is { } taker)
                result = taker.Method.Invoke(target, argument);
            else if (_plain is not null)
                result = _plain.Invoke(target);
            else if (argument is null)
                result = _takers[0].Method.Invoke(target, _takers[0].Default);
            else
                return false;
        }
        catch (TargetInvocationException error) when (error.InnerException is { } cause)
        {
            ExceptionDispatchInfo.Throw(cause);
            throw;
        }
        if (result is IEnumerator<Wait> steps)
            target.Run(steps);
        return true;
    }

    private Taker? Fitting(ref object? argument)
    {
        foreach (var taker in _takers)
            if (taker.Type.IsInstanceOfType(argument))
                return taker;
        foreach (var taker in _takers)
            if (Converted(argument!, taker.Type) is { } converted)
            {
                argument = converted;
                return taker;
            }
        return null;
    }

    /// <summary>Points of the plane and of space stand for each other, and whole numbers for broken ones.</summary>
    private static object? Converted(object argument, Type wanted) => argument switch
    {
        Vector2 flat when wanted == typeof(Vector3) => flat.Deep(),
        Vector3 deep when wanted == typeof(Vector2) => deep.Flat(),
        int whole when wanted == typeof(float) => (float)whole,
        _ => null,
    };

    private static Operation? Search(Type type, string name)
    {
        for (var declaring = type; declaring != typeof(Component) && declaring is not null; declaring = declaring.BaseType)
        {
            MethodInvoker? plain = null;
            var takers = new List<Taker>();
            foreach (var method in declaring.GetMethods(Own))
            {
                if (method.Name != name || method.ContainsGenericParameters)
                    continue;
                var parameters = method.GetParameters();
                if (parameters.Length == 0)
                    plain = MethodInvoker.Create(method);
                else if (parameters.Length == 1 && !parameters[0].ParameterType.IsByRefLike)
                    takers.Add(new Taker(MethodInvoker.Create(method), parameters[0].ParameterType, DefaultOf(parameters[0])));
            }
            if (plain is not null || takers.Count > 0)
                return new Operation(plain, [.. takers]);
        }
        return null;
    }

    private static object? DefaultOf(ParameterInfo parameter) =>
        parameter is { HasDefaultValue: true, DefaultValue: { } value } ? value
        : parameter.ParameterType.IsValueType ? Activator.CreateInstance(parameter.ParameterType) : null;

    /// <summary>A declaration with one parameter.</summary>
    private sealed record Taker(MethodInvoker Method, Type Type, object? Default);
}
