namespace Duskfable.Engine.Bodies;

/// <summary>A line of ground without seams.</summary>
[Shell]
public class ChainCollider : Collider
{
    public Vector2[] Points { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool Closed { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
}
