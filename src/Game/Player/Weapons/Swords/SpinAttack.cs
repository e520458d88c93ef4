namespace Duskfable.Game;

/// <summary>One of the blades that spin around something: whoever touches it is cut, and burns, freezes or worse.</summary>
public class SpinAttack : Component
{
    public Elemental spinElemental;

    protected override void TriggerEnter(Collider other)
    {
        if (other.Tag == GameTags.Enemy)
            other.Get<EnemyBase>()?.ReceiveSpinDamage(spinElemental);
    }
}
