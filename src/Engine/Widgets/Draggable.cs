namespace Duskfable.Engine.Widgets;

/// <summary>Something that follows a finger. Places are in canvas units.</summary>
public abstract class Draggable : Touchable
{
    /// <summary>Asked while a finger moves: true once it means this and no longer a click.</summary>
    internal abstract bool Takes(Vector2 moved);
    internal virtual void BeginDrag(Vector2 place) { }
    internal abstract void Drag(Vector2 place);
}
