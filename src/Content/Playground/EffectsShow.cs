using System.Reflection;

namespace Duskfable.Content;

/// <summary>Plays the operations of effects hub, sound boards and music one at a time, by their names.</summary>
public sealed class EffectsShow : Component
{
    /// <summary>Each board, and how it is found in the scene.</summary>
    private static readonly (Type Type, Func<object?> Find)[] Boards =
    [
        (typeof(EffectController), Scene.First<EffectController>), (typeof(AudioEnemy), Scene.First<AudioEnemy>),
        (typeof(AudioPlayer), Scene.First<AudioPlayer>), (typeof(AudioPlus), Scene.First<AudioPlus>),
        (typeof(AudioManager), Scene.First<AudioManager>),
    ];

    private readonly List<(string Board, string Name, Action<Transform> Play)> _operations = [];

    /// <summary>Where effects appear.</summary>
    public Transform target = null!;
    /// <summary>Missing where only one effect after another is shown.</summary>
    public Entity? panel;

    public IReadOnlyList<(string Board, string Name, Action<Transform> Play)> Operations => _operations;

    /// <summary>Finds the boards' operations; what needs arguments gets simple ones.</summary>
    public EffectsShow Fill()
    {
        foreach (var (type, find) in Boards)
            foreach (var method in type.GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
                if (method.ReturnType == typeof(void) && !method.IsSpecialName)
                    Add(type.Name, find, method);
        return this;
    }

    /// <summary>Shows and hides the list. The stage's services come with it.</summary>
    public void Toggle()
    {
        if (Scene.First<EffectController>() == null)
            foreach (var part in StageServices.Build())
                Scene.Add(part);
        panel!.Active = !panel.Active;
    }

    public void Play(int index) => _operations[index].Play(target);

    private void Add(string board, Func<object?> find, MethodInfo method)
    {
        var parameters = method.GetParameters();
        if (parameters is [{ ParameterType.IsEnum: true } choice])
        {
            // One entry for each sound of a menu or element.
            foreach (var value in Enum.GetValues(choice.ParameterType))
                _operations.Add((board, value.ToString()!, _ => method.Invoke(find(), [value])));
            return;
        }
        _operations.Add((board, method.Name,
            place => method.Invoke(find(), [.. parameters.Select(parameter => Argument(parameter, place))])));
    }

    private object? Argument(ParameterInfo parameter, Transform place) => parameter.ParameterType switch
    {
        var type when type == typeof(float) => parameter.Name switch { "x" => place.Position.X, "y" => place.Position.Y, _ => 1f },
        var type when type == typeof(Transform) => place,
        var type when type == typeof(Vector2) => parameter.Name == "dir" ? new Vector2(1, 0) : place.Position.Flat() - new Vector2(7, 0),
        var type when type == typeof(Vector3) => place.Position,
        var type when type == typeof(AudioSource) => Get<AudioSource>(),
        var type when type == typeof(AudioClip) => AudioClip.Get("gem"),
        var type when type == typeof(string) => "",
        var type => type.IsValueType ? Activator.CreateInstance(type) : null,
    };
}
