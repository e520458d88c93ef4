namespace Duskfable.Game;

/// <summary>A dragon that crosses the sky and drops what it carries when it is hit.</summary>
public class HPFlyDrogon : Component
{
    private const float GoneBehind = 25;

    public float flySpeed = 5;
    public Entity CucMau;
    public Transform Pos;
    /// <summary>What it carries, as long as it does.</summary>
    public Entity Chin;

    internal Transform hero;
    internal bool flyUp;

    protected override void Created()
    {
        hero = Scene.FirstTagged(GameTags.Player)!.Transform;
        Entity.Active = false;
    }

    protected override void Frame()
    {
        var way = flySpeed * Time.Delta;
        Transform.Position += new Vector3(-way, flyUp ? way : 0, 0);
        if (Transform.Position.X < hero.Position.X - GoneBehind)
            Entity.Destroy();
    }

    public void Hit() => Drop();
    public void Hit2() => Drop();
    public void DashOver() => Drop();
    public void DashOver2() => Drop();

    private void Drop()
    {
        if (flyUp)
            return;
        Need<Collider>().Running = false;
        flyUp = true;
        Chin.Active = false;
        Scene.Copy(CucMau, Pos.Position, Quaternion.Identity);
    }
}
