namespace Duskfable.Game;

/// <summary>A door in a tunnel ("hầm") that can be broken only while it shows green.</summary>
public class HamLon : Component
{
    /// <summary>Green ("xanh") or red ("đỏ") first.</summary>
    public enum LoaiCua { XanhTruoc, DoTruoc }

    public LoaiCua loaicua;
    /// <summary>How long a colour lasts, and for how long it blinks at its end, in seconds.</summary>
    public float TimeHold = 3, TimeNhay = 1;
    public Entity CuaHam;
    /// <summary>Removed when the way is free ("thông").</summary>
    public Entity? CuaThong;

    internal int hp = 2;
    internal Animator anim, animCua;
    public bool xanh { get; internal set; }

    protected override void Started()
    {
        anim = Need<Animator>();
        animCua = CuaHam.Need<Animator>();
        xanh = loaicua == LoaiCua.XanhTruoc;
        animCua.Set("Xanh", xanh);
        Run(ChangeColours());
    }

    /// <summary>Its colours stand still while it is switched off, and must not stay so.</summary>
    protected override void Enabled()
    {
        if (animCua != null)
            Run(ChangeColours());
    }

    public void Hit()
    {
        if (!xanh)
            return;
        if (hp-- == 2)
            animCua.Set("Vo");
        else
            Break();
    }

    public void Exp()
    {
        if (xanh)
            Break();
    }

    private void Break()
    {
        CuaHam.Active = false;
        Need<Collider>().Running = false;
        if (CuaThong != null)
            CuaThong.Destroy();
        anim.Set("Hit");
    }

    private IEnumerator<Wait> ChangeColours()
    {
        while (true)
        {
            yield return Wait.Seconds(TimeHold - TimeNhay);
            animCua.Set("NhapNhay", true);
            yield return Wait.Seconds(TimeNhay);
            xanh = !xanh;
            animCua.Set("NhapNhay", false);
            animCua.Set("Xanh", xanh);
            animCua.Set("Chuyen");
        }
    }
}
