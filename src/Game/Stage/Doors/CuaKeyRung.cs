namespace Duskfable.Game;

/// <summary>The ground trembles ("rung") while a heavy door slides: called by its movement.</summary>
public class CuaKeyRung : Component
{
    private const int Shake = 4;

    public void StartRung()
    {
        AudioPlus.Instance.CuaKeyLen(Transform.Position.X, Transform.Position.Y);
        EffectController.Instance.RungDat(Shake);
    }

    public void StopRung() => AudioPlus.Instance.CuaKeyLenXong();
}
