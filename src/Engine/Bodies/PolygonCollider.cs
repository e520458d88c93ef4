namespace Duskfable.Engine.Bodies;

/// <summary>A filled outline; a hollow one is cut into pieces.</summary>
[Shell]
public class PolygonCollider : Collider
{
    public Vector2[] Points { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
}
