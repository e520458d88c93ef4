namespace Duskfable.Game;

/// <summary>A place to sit or hang, with its point.</summary>
public class MocNgoi : Component
{
    public Transform NgoiVaoDay;
}
