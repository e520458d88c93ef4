namespace Duskfable.Game;

/// <summary>Opens or closes a gate when the hero walks through. Two of them on one gate take turns.</summary>
public class DoorAuto : HeroTrigger
{
    private const float SlamDelay = 0.2f;
    private const float RumbleDelay = 0.25f;
    private const float RumbleSeconds = 1.2f;

    public enum KieuTrigger { MoCua, DongCua }

    public KieuTrigger Key;
    public Collider ThisKeyCol, OtherKeyCol, GateCol;
    /// <summary>Seconds until the gate bars the way, or frees it.</summary>
    public float DelayAction = 0.5f;
    public Animator anim;

    protected override void Entered() => DoitNow();

    public void DoitNow()
    {
        ThisKeyCol.Running = false;
        if (Key == KieuTrigger.DongCua)
        {
            anim.Set("Close");
            CallLater(nameof(DongCua), DelayAction);
            return;
        }
        anim.Set("Open");
        CallLater(nameof(Keu), RumbleDelay);
        CallLater(nameof(MoCua), DelayAction);
    }

    /// <summary>The gate is closed.</summary>
    public void DongCua()
    {
        GateCol.Running = true;
        Rearm();
        CallLater(nameof(Am), SlamDelay);
    }

    /// <summary>It slams.</summary>
    public void Am()
    {
        AudioPlus.Instance.CuaAutoSap(Transform.Position.X, Transform.Position.Y);
        EffectController.Instance.RungDat(Shakes.LongLight);
    }

    /// <summary>It rumbles.</summary>
    public void Keu() => AudioPlus.Instance.SapNha();

    /// <summary>The gate is open.</summary>
    public void MoCua()
    {
        GateCol.Running = false;
        Rearm();
        CallLater(nameof(Im), RumbleSeconds);
    }

    /// <summary>It is silent.</summary>
    public void Im() => AudioPlus.Instance.SapXong();

    private void Rearm()
    {
        if (OtherKeyCol != null)
            OtherKeyCol.Running = true;
    }
}
