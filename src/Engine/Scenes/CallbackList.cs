namespace Duskfable.Engine.Scenes;

/// <summary>
/// The components that get one of the per-frame callbacks, in the order of their types and their places in the scene.
/// Who joins while the list runs is called from the next run on; who leaves is left out at once.
/// </summary>
internal sealed class CallbackList(Callbacks callback, Action<Component> call)
{
    private static readonly Comparison<Component> InOrder = Component.Compare;

    private readonly List<Component> _members = [];
    private readonly List<Component> _joining = [];
    private bool _someLeft;

    public void Join(Component component)
    {
        if ((component.Plan.Callbacks & callback) == 0 || (component.Listed & callback) != 0)
            return;
        component.Listed |= callback;
        _joining.Add(component);
    }

    public void Leave(Component component) => _someLeft |= (component.Listed & callback) != 0;

    public void Run()
    {
        Update();
        for (var i = 0; i < _members.Count; i++)
        {
            var component = _members[i];
            if (!component.Ticks)
                continue;
            try
            {
                call(component);
            }
            catch (Exception error)
            {
                Log.Fault(error, component);
            }
        }
    }

    public void Clear()
    {
        _members.Clear();
        _joining.Clear();
        _someLeft = false;
    }

    private void Update()
    {
        if (_someLeft)
        {
            _someLeft = false;
            RemoveLeavers(_members);
            RemoveLeavers(_joining);
        }
        if (_joining.Count == 0)
            return;
        _members.AddRange(_joining);
        _joining.Clear();
        _members.Sort(InOrder);
    }

    private void RemoveLeavers(List<Component> list)
    {
        var kept = 0;
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i].IsEnabled)
                list[kept++] = list[i];
            else
                list[i].Listed &= ~callback;
        }
        list.RemoveRange(kept, list.Count - kept);
    }
}
