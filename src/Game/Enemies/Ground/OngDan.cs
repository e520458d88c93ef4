namespace Duskfable.Game;

/// <summary>The bee ("ong đạn", bullet bee): it stings in passing, and any blow ends it.</summary>
public class OngDan : EnemyStinger
{
    private const float LyingSeconds = 2;
    private const float FallGravity = 2;

    public void Hit() => OngDatChet();
    public void Hit2() => OngDatChet();
    public void DashOver() => Burst();
    public void DashOver2() => Burst();
    public void Exp() => Burst();

    protected override void PhysicsStep()
    {
        if (!EnemyDead)
            base.PhysicsStep();
        AnimatorController.Set("Attack", EnemyAwake);
    }

    protected override void TriggerEnter(Collider other)
    {
        if (!EnemyDead && other.Tag == GameTags.Player)
            Sting();
    }

    private void Burst()
    {
        if (!EnemyDead)
            EffectController.Instance.ToeMauXanh(Transform.Position.X, Transform.Position.Y);
        OngDatChet();
    }

    /// <summary>It drops to the ground and lies there for a moment.</summary>
    public void OngDatChet()
    {
        if (EnemyDead)
            return;
        EnemyDead = true;
        EnemyDiesAudio.Alive()?.Play();
        Hero.NinjaKilledEnemy(Transform.Position);
        AnimatorController.Set("Dead", true);
        Entity.Layer = GameLayers.Debris;
        var body = Need<CircleCollider>();
        body.Trigger = false;
        // What is drawn lies on the figure's own ground, which is below the body that flew.
        if (MySpriteOBJ.Alive() is { } figure)
            body.Offset = new Vector2(0, figure.Transform.LocalPosition.Y + body.Radius);
        Need<Body>().GravityFactor = FallGravity;
        Entity.Destroy(LyingSeconds);
    }
}
