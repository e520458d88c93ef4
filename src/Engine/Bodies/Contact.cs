namespace Duskfable.Engine.Bodies;

/// <summary>A touch as one side feels it.</summary>
[Shell]
public sealed class Contact
{
    /// <summary>The other side.</summary>
    public Collider Collider => throw new NotImplementedException();
    public Entity Entity => throw new NotImplementedException();
    public int PointCount => throw new NotImplementedException();
    public ContactPoint Point(int index) => throw new NotImplementedException();
}
