namespace Duskfable.Game;

/// <summary>The bone swordsman ("xương", bone): cuts ahead or upwards, and falls to pieces.</summary>
public class Enemy_Xuong_Chem : EnemyMember
{
    public int ChemStyle = 1, animAttNumb;
    /// <summary>Gone once it lies in pieces.</summary>
    public Transform BodyToHide;

    protected override void Enabled()
    {
        BodyToHide.Entity.Active = true;
        base.Enabled();
    }

    public void Chem()
    {
        Chem1Hit();
        animAttNumb = Rng.Int(0, ChemStyle);
        anim.Set("AttNumb", animAttNumb);
    }

    public override void iDied()
    {
        base.iDied();
        var (effects, place) = (EffectController.Instance, Transform.Position);
        if (PlayerScript.PlayerLooksRight)
            effects.XuongToePhai(place.X, place.Y);
        else
            effects.XuongToeTrai(place.X, place.Y);
        BodyToHide.Entity.Active = false;
    }
}
