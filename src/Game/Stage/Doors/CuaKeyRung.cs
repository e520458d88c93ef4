namespace Duskfable.Game;

/// <summary>The ground trembles ("rung") while a heavy door slides: called by its movement.</summary>
public class CuaKeyRung : Component
{
    public void StartRung()
    {
        AudioPlus.Instance.CuaKeyLen(Transform.Position.X, Transform.Position.Y);
        EffectController.Instance.RungDat(Shakes.LongLight);
    }

    public void StopRung() => AudioPlus.Instance.CuaKeyLenXong();
}
