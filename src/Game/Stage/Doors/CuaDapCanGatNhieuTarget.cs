namespace Duskfable.Game;

/// <summary>A lever that moves several ("nhiều") things.</summary>
public class CuaDapCanGatNhieuTarget : Lever
{
    public Entity[] MovingObject = [];

    protected override void Work()
    {
        foreach (var thing in MovingObject)
            thing.Alive()?.Send("DiChuyen");
    }
}
