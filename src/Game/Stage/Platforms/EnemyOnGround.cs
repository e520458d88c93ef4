namespace Duskfable.Game;

/// <summary>Walks to and fro and faces the way it goes. It fights nobody.</summary>
public class EnemyOnGround : MovingPlatform
{
    protected override void Turned() => Transform.Scale *= new Vector3(-1, 1, 1);
}
