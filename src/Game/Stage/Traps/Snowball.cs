namespace Duskfable.Game;

/// <summary>
/// Snow that rolls along its line and spins as it goes. The large one waits until the hero has got ahead of it and breaks at the end of its
/// way; when he has fallen, it lies where it began. Others roll to and fro, since nobody has told them to stop.
/// </summary>
public class Snowball : Component, ITravels
{
    public float speed = 7;
    /// <summary>It sets off when the hero is so far ahead.</summary>
    public float lead = 8;
    public bool rollsBack;
    /// <summary>It comes from where nobody looks, and at the end it stays and hurts no more.</summary>
    public bool arrives;
    /// <summary>It rolls past him and hurts nobody.</summary>
    public bool isHarmless;
    /// <summary>Where its foot goes.</summary>
    public Vector3[] path = [];

    /// <summary>What spins and hurts, and how high its middle is.</summary>
    public Entity ball;
    public float radius = 3.25f;
    public AudioSource rumble;
    public ParticleSystem trail, bursts;

    private int _next, _way;
    private bool _heroFell, _isOver;

    /// <summary>1 on its way, -1 on its way back, 0 while it lies.</summary>
    public int Way => _way;

    protected override void Started()
    {
        if (rollsBack)
            SetOff();
        ball.Active = !arrives;
        ball.Need<Collider>().Running = !isHarmless;
    }

    protected override void PhysicsStep()
    {
        if (path.Length < 2 || NinjaMovementScript.Instance is not { } hero)
            return;
        if (hero.isDieing)
            _heroFell = true;
        else if (_heroFell && !rollsBack)
            LieDown();
        if (_way == 0)
        {
            if (!_isOver && hero.Transform.Position.X > path[0].X + lead && (arrives || hero.Transform.Position.X < path[^1].X))
                SetOff();
            return;
        }
        Roll();
    }

    private void SetOff()
    {
        _way = _next = 1;
        ball.Active = true;
        trail.Play();
    }

    private void Roll()
    {
        HeroWatch.PlayNear(rumble);
        var from = Transform.Position;
        var arrived = Transform.StepTo(path[_next], speed);
        var degrees = MathHelper.ToDegrees((Transform.Position.X - from.X) / (radius * Transform.Scale.X));
        ball.Transform.Turn(Vector3.UnitZ, -degrees);
        if (!arrived)
            return;
        _next += _way;
        if (_next >= 0 && _next < path.Length)
            return;
        if (rollsBack)
        {
            _way = -_way;
            _next += 2 * _way;
            return;
        }
        Rest();
        _isOver = true;
        if (arrives)
        {
            ball.Need<Collider>().Running = false;
            return;
        }
        ball.Active = false;
        bursts.Play();
    }

    private void LieDown()
    {
        _heroFell = _isOver = false;
        Rest();
        Transform.Position = path[0];
        ball.Active = !arrives;
        ball.Need<Collider>().Running = !isHarmless;
    }

    private void Rest()
    {
        _way = 0;
        rumble.Stop();
        trail.Stop();
    }
}
