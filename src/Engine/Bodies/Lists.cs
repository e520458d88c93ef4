namespace Duskfable.Engine.Bodies;

/// <summary>Lists that are used again. A question to the world may ask another one before it is answered, so each takes its own.</summary>
internal sealed class Lists<T>
{
    private readonly Stack<List<T>> _free = new();

    public List<T> Rent() => _free.TryPop(out var list) ? list : [];

    public void Return(List<T> list)
    {
        list.Clear();
        _free.Push(list);
    }
}
