namespace Duskfable.Game;

/// <summary>An older door in a tunnel: it cracks at the first hit and opens at the second.</summary>
public class HamMo : Component
{
    public Sprite cuaHam1;
    public SpriteRenderer CuaHam;
    public Entity? CuaThong;

    internal int hp = 3;
    internal Animator anim;

    protected override void Created() => anim = Need<Animator>();

    public void Hit()
    {
        if (--hp == 2)
            CuaHam.Sprite = cuaHam1;
        else
            Open();
    }

    public void Hit2() => Open();
    public void Exp() => Open();

    private void Open()
    {
        if (CuaHam == null)
            return;
        CuaHam.Entity.Destroy();
        Need<Collider>().Running = false;
        if (CuaThong != null)
            CuaThong.Destroy();
        anim.Set("Hit");
    }
}
