namespace Duskfable.Game;

/// <summary>A falling stream of poison that something solid can plug.</summary>
public class CotPhunDoc : Component
{
    private const float Reach = 2;

    /// <summary>The stream, and what runs over while it is plugged.</summary>
    public Entity DocRoi, DocTran;
    /// <summary>The point where the search for the plug begins.</summary>
    public Transform Trigger;
    public int layer = GameLayers.Ground;
    internal Vector2 dir;
    /// <summary>Plugged ("bị chặn").</summary>
    internal bool bichan;

    protected override void Created()
    {
        dir = Vector2.UnitY;
        if (DocTran != null)
            DocTran.Active = false;
    }

    protected override void Frame()
    {
        var plugged = Physics.Ray(Trigger.Position.Flat(), dir, Reach, layer).Found;
        if (plugged == bichan)
            return;
        bichan = plugged;
        DocRoi.Active = !plugged;
        if (DocTran != null)
            DocTran.Active = plugged;
    }
}
