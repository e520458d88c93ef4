namespace Duskfable.Engine.Bodies;

[Shell]
public class CapsuleCollider : Collider
{
    public Vector2 Size { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool Lying { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
}
