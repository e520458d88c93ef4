namespace Duskfable.Game;

/// <summary>The shield of the soldier who pushes it ahead: it hurts one at a time, hero or clone.</summary>
public class LinhDayKhienWeapon : Component
{
    public float cd = 1;
    internal float cdTimer;
    internal int damage;
    public EnemyBase linhDayKhien;

    protected override void Frame() => cdTimer -= Time.Delta;

    protected override void TriggerStay(Collider other)
    {
        if (cdTimer > 0)
            return;
        if (other.Tag == GameTags.Player)
            Harm.Hero(linhDayKhien.isCrown ? linhDayKhien.enemyDamage : damage, Transform.Position.Flat(), linhDayKhien);
        else if (other.Tag == GameTags.PlayerClone)
            Harm.Clone(other);
        else
            return;
        cdTimer = cd;
    }
}
