namespace Duskfable.Game;

/// <summary>A door ("cửa") of stone that slides out of the way, and may want a key.</summary>
public abstract class CuaKey : StageDoor
{
    public enum LockEnum { KoKhoa, CoKhoa }
    /// <summary>Which way it moves.</summary>
    public enum Loai { up, down, mid }

    public LockEnum loaiKhoa;
    public Loai loaiCua;
    public Animator Anim;

    public override void OpenRequest() => Stage.ActiveInKey(Entity);

    public virtual void ActiveNow()
    {
        if (loaiKhoa == LockEnum.CoKhoa)
        {
            if (Stage.key <= 0)
            {
                Stage.NoKey();
                return;
            }
            Stage.XaKey();
        }
        Stage.ActiveOut();
        opened = true;
        Anim.Set(loaiCua switch { Loai.up => "Up", Loai.down => "Down", _ => "Mid" });
    }
}
