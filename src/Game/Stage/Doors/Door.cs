namespace Duskfable.Game;

/// <summary>A door with a padlock. The lock's colour is only its look: every key opens every lock.</summary>
public class Door : StageDoor
{
    private const float FallenLockSeconds = 6;

    /// <summary>No lock, or a green, red, purple or yellow one.</summary>
    public enum LockEnum { KoKhoa, KhoaXanh, KhoaDo, KhoaTim, KhoaVang }
    /// <summary>Opens once, or at every press.</summary>
    public enum DoorEnum { Dung1Lan, DungNhieuLan }

    public LockEnum loaiKhoa;
    public DoorEnum loaiCua;
    /// <summary>Seconds until the way is free, and until the lock bursts ("bung") off.</summary>
    public float Delay = 0.6f, delayBung = 0.3f;
    public Animator Anim;
    /// <summary>What bars the way.</summary>
    public Collider coll;
    public Entity? KhoaBung;
    public Transform BungPos;

    protected override bool Answers => !opened || loaiCua == DoorEnum.DungNhieuLan;

    public void ActiveNow()
    {
        if (loaiKhoa != LockEnum.KoKhoa)
        {
            if (Stage.key <= 0)
            {
                Stage.NoKey();
                return;
            }
            Stage.XaKey();
        }
        if (loaiCua == DoorEnum.Dung1Lan)
        {
            Stage.ActiveOut();
            Need<Collider>().Running = false;
        }
        Open();
    }

    private void Open()
    {
        opened = true;
        Anim.Set("Open");
        CallLater(nameof(BungKhoa), delayBung);
        CallLater(nameof(RemoveCollider), Delay);
    }

    public void BungKhoa()
    {
        if (KhoaBung != null)
            Scene.Copy(KhoaBung, BungPos.Position, Quaternion.Identity).Destroy(FallenLockSeconds);
    }

    public void RemoveCollider() => coll.Running = false;
}
