namespace Duskfable.Game;

/// <summary>What is heard and felt of a gate: called by its movement.</summary>
public class DoorAutoAnimation : Component
{
    /// <summary>It opens ("mở cửa").</summary>
    public void MoCua() => AudioPlus.Instance.CuaKeyLen(Transform.Position.X, Transform.Position.Y);
    /// <summary>It is open.</summary>
    public void MoXong() => AudioPlus.Instance.CuaKeyLenXong();
    /// <summary>It falls shut ("đóng sập").</summary>
    public void DongSap() => EffectController.Instance.RungDat(Shakes.LongLight);
}
