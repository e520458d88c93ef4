namespace Duskfable.Game;

/// <summary>A plain camera that follows something along the stage, with six sheets of scenery that go by slower.</summary>
public class CameraFollowTarget : Component
{
    private static readonly float[] Shares = [0.8f, 0.7f, 0.5f, 0.4f, 0.3f, 0.15f];

    public Entity FollowTargetOBJ;
    public float FollowSpeed = 5;
    /// <summary>The one that moves most comes first.</summary>
    public Entity[] BackgroundROOTS = [];

    protected override void PhysicsStep()
    {
        var place = Transform.Position;
        var way = (FollowTargetOBJ.Transform.Position.X - place.X) * Math.Clamp(FollowSpeed * Time.Delta, 0, 1);
        Transform.Position = place with { X = place.X + way };
        for (var i = 0; i < BackgroundROOTS.Length; i++)
            BackgroundROOTS[i].Transform.Position += new Vector3(way * Shares[i], 0, 0);
    }
}
