namespace Duskfable.Engine.Bodies;

/// <summary>Lets a body swing about a point of another one. It is made switched off and connected while the game runs.</summary>
[Shell]
public class Hinge : Component
{
    public Body? Connected { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Vector2 Anchor { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Vector2 ConnectedAnchor { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
}
