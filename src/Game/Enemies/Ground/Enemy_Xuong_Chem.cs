namespace Duskfable.Game;

/// <summary>The bone swordsman ("xương", bone) cuts like the sword soldier, ahead or upwards, and falls to pieces.</summary>
public class Enemy_Xuong_Chem : Enemy_CamKiem
{
    /// <summary>Gone once it lies in pieces.</summary>
    public Transform BodyToHide;

    public Enemy_Xuong_Chem() => canBurst = false;

    protected override void Enabled()
    {
        BodyToHide.Entity.Active = true;
        base.Enabled();
    }

    public override void iDied()
    {
        base.iDied();
        var effects = EffectController.Instance;
        var place = Transform.Position;
        if (Hero.PlayerLooksRight)
            effects.XuongToePhai(place.X, place.Y);
        else
            effects.XuongToeTrai(place.X, place.Y);
        BodyToHide.Entity.Active = false;
    }
}
