namespace Duskfable.Game;

/// <summary>Stands beside an animator and hands on the moments of its movements. Those that only shake the ground it answers itself.</summary>
public abstract class MomentRelay : Component
{
    public void RungNhe() => EffectController.Instance.RungDat(Shakes.Medium);
    public void RungManh() => EffectController.Instance.RungDat(Shakes.Strong);
    public void RungSieuNhe() => EffectController.Instance.RungDat(Shakes.VeryLight);
}
