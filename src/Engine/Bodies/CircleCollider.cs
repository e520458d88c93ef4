namespace Duskfable.Engine.Bodies;

[Shell]
public class CircleCollider : Collider
{
    public float Radius { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
}
