namespace Duskfable.Game;

/// <summary>A jar ("cái lọ"); it may also hold health.</summary>
public class CaiLo : Jar
{
    internal bool CoMau;

    public void CapMau() => CoMau = true;

    protected override void ShowBreaking(EffectController effects, float x, float y) => effects.ToeSu(x, y);
    protected override Entity? Other(MainEventsLog stage) => CoMau ? stage.MauObj : null;
}
