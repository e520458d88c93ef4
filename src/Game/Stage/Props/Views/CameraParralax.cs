namespace Duskfable.Game;

/// <summary>Moves sheets of scenery along with the camera that carries this, each by its own share.</summary>
public class CameraParralax : Component
{
    private const float Away = 5;
    private const float SlowestShare = 0.05f;
    private static readonly float[] Shares = [0.8f, 0.7f, 0.6f, 0.5f, 0.3f, 0.15f];

    public Entity[] BackgroundROOTS = [];
    /// <summary>How much of the way up or down counts.</summary>
    public float mulY = 0.3f;
    /// <summary>The slowest sheet ("di chuyển ít", moves little).</summary>
    public Entity? diChuyenIt;
    internal Vector3 PositionBefore;

    protected override void Started()
    {
        PositionBefore = Transform.Position;
        foreach (var sheet in BackgroundROOTS)
            sheet.Transform.Position += new Vector3(0, 0, Away);
    }

    protected override void PhysicsStep()
    {
        var way = Transform.Position - PositionBefore;
        way.Y *= mulY;
        for (var i = 0; i < BackgroundROOTS.Length; i++)
            BackgroundROOTS[i].Transform.Position += way * Shares[i];
        if (diChuyenIt != null)
            diChuyenIt.Transform.Position += way * SlowestShare;
        PositionBefore = Transform.Position;
    }
}
