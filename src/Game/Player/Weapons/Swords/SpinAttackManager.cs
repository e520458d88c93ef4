namespace Duskfable.Game;

/// <summary>Lets blades spin for a while and then puts them away for a while.</summary>
public class SpinAttackManager : Component
{
    /// <summary>What holds the blades.</summary>
    public Transform rotateObject;
    /// <summary>Degrees a second.</summary>
    public float rotateSpeed = 180;
    /// <summary>Seconds for which the blades are out ("tồn tại"), and until they appear ("xuất hiện") again.</summary>
    public float thoiGianTonTai = 5, thoiGianXuatHien = 5;
    internal float tonTaiTimer, xuatHienTimer;

    protected override void Started() => tonTaiTimer = thoiGianTonTai;

    protected override void Frame()
    {
        if (tonTaiTimer > 0)
            Spin();
        else if (xuatHienTimer > 0)
            Rest();
    }

    private void Spin()
    {
        tonTaiTimer -= Time.Delta;
        rotateObject.Turn(Vector3.UnitZ, rotateSpeed * Time.Delta);
        if (tonTaiTimer > 0)
            return;
        rotateObject.Entity.Active = false;
        xuatHienTimer = thoiGianXuatHien;
    }

    private void Rest()
    {
        xuatHienTimer -= Time.Delta;
        if (xuatHienTimer > 0)
            return;
        rotateObject.Entity.Active = true;
        tonTaiTimer = thoiGianTonTai;
    }
}
