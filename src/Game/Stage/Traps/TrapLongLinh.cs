namespace Duskfable.Game;

/// <summary>A cage of spears that pierces ("xiên") whoever is inside.</summary>
public class TrapLongLinh : Component
{
    private const float SoundDelay = 0.3f;
    private const float Reach = 1.5f;

    /// <summary>The point of the spear ("giáo").</summary>
    public Transform dauGiao;
    internal NinjaMovementScript Hero;

    protected override void Started()
    {
        Hero = NinjaMovementScript.Instance;
        CallLater(nameof(Hehe), SoundDelay);
    }

    public void Hehe() => EffectController.Instance.DamBayLong();

    public void Xien()
    {
        EffectController.Instance.ToeMau(dauGiao.Position.X, dauGiao.Position.Y);
        if (HeroWatch.IsNear(dauGiao, Reach))
            Hero.NinjaBiXien(1);
    }
}
