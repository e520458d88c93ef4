namespace Duskfable.Game;

/// <summary>A spinning axe ("rìu xoay") that flies out and back to where it was thrown, hurting whomever it touches both ways.</summary>
public class RiuXoayBullet : EnemyShot
{
    public float timeStay = 0.5f, speed = 10, cdAttack = 1;
    internal float throwDistance;
    internal bool isGoingRight;

    private ReturnFlight? _flight;
    private float _hero, _clone;

    protected override void Enabled()
    {
        _flight = null;
        _hero = _clone = 0;
    }

    protected override void Frame()
    {
        _hero -= Time.Delta;
        _clone -= Time.Delta;
        var flight = _flight ?? ReturnFlight.From(Transform.Position, throwDistance, isGoingRight, timeStay);
        if (!flight.Move(Transform, speed))
            Pool.Despawn(Entity);
        _flight = flight;
    }

    protected override void TriggerStay(Collider other)
    {
        if (other.Tag == GameTags.Player && _hero <= 0)
        {
            _hero = cdAttack;
            Harm.Hero(damage, Transform.Position.Flat(), enemyBase);
        }
        else if (other.Tag == GameTags.PlayerClone && _clone <= 0)
        {
            _clone = cdAttack;
            Harm.Clone(other);
        }
    }
}
