namespace Duskfable.Engine.Bodies;

[Shell]
public class BoxCollider : Collider
{
    public Vector2 Size { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
}
