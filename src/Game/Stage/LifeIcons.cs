namespace Duskfable.Game;

/// <summary>One icon for each life, in a row.</summary>
internal sealed class LifeIcons
{
    /// <summary>The distance from one icon to the next, in units of the screen.</summary>
    private const float Gap = 32;

    private readonly List<Entity> _icons = [];

    public void Show(int lives, Entity? template, Entity? row)
    {
        while (_icons.Count > 0)
            RemoveLast();
        for (var i = 0; i < lives; i++)
            Add(i, template, row);
    }

    public void Add(int place, Entity? template, Entity? row)
    {
        if (template == null || row == null)
            return;
        var icon = Pool.Spawn(template, Vector3.Zero);
        icon.Transform.Attach(row.Transform, keepWorld: false);
        icon.Transform.LocalPosition = new Vector3(Gap * place, 0, 0);
        icon.Transform.Scale = Vector3.One;
        _icons.Add(icon);
    }

    public void RemoveLast()
    {
        if (_icons.Count == 0)
            return;
        Pool.Despawn(_icons[^1]);
        _icons.RemoveAt(_icons.Count - 1);
    }
}
