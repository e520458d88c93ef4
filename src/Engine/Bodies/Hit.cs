namespace Duskfable.Engine.Bodies;

/// <summary>What a ray met; a miss has no collider.</summary>
public readonly record struct Hit(Collider? Collider, Vector2 Point, Vector2 Normal, float Distance)
{
    public Transform? Transform => Collider?.Transform;
    public Entity? Entity => Collider?.Entity;
    public bool Found => Collider is not null;
}
