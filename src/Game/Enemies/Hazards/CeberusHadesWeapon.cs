namespace Duskfable.Game;

/// <summary>A boss's hound. On command it charges at the hero, turns when it has run past him, and runs home when its time is up.</summary>
public class CeberusHadesWeapon : Component
{
    private const float MostStep = 1;
    private const float Arrived = 0.1f;

    public Animator animator;
    public CeberusWeaponState State;
    public EnemyColliderDamage colliderDamage;
    public Collider colliderEnemy2D;
    public Vector3 boOutL, boOutR;
    public float ramAttackDistance = 3, attackTime = 5, currentSpeed = 12;
    public Vector2 dir = new(-1, 0);
    public Transform playerPosition;
    public Entity? fireEffect;

    private float _left;
    private Vector2 _home;

    protected override void Created()
    {
        _home = Transform.Position.Flat();
        Face(-1);
    }

    public void SetBoOut(Vector3 left, Vector3 right) => (boOutL, boOutR) = (left, right);
    public void SetPlayer(Transform hero) => playerPosition = hero;

    // ---- commands ----

    public void SetStateAttack()
    {
        State = CeberusWeaponState.Attack;
        _left = attackTime;
        animator.Set("Run");
        animator.Set("isAttack", true);
        SetFire(true);
        SetLookTarget();
    }

    public void SetStateRunBack()
    {
        if (State == CeberusWeaponState.Die)
            return;
        State = CeberusWeaponState.RunBack;
        Face(1);
    }

    public void SetStateDie()
    {
        State = CeberusWeaponState.Die;
        animator.Set("Die");
        colliderEnemy2D.Running = false;
        SetFire(false);
    }

    public void SetLookTarget()
    {
        var way = playerPosition.Position.X - Transform.Position.X;
        if (way != 0)
            Face(MathF.Sign(way));
    }

    // ---- each frame ----

    protected override void Frame()
    {
        if (State == CeberusWeaponState.Attack)
            Charge();
        else if (State == CeberusWeaponState.RunBack)
            RunHome();
    }

    private void Charge()
    {
        _left -= Time.Delta;
        if ((Transform.Position.X - playerPosition.Position.X) * dir.X >= ramAttackDistance || IsAtBorder)
            SetLookTarget();
        else
            Advance();
        if (_left <= 0)
            SetStateRunBack();
    }

    private void RunHome()
    {
        if (Vector2.Distance(Transform.Position.Flat(), _home) > Arrived && Transform.Position.X < _home.X)
        {
            Advance();
            return;
        }
        Face(-1);
        State = CeberusWeaponState.Idle;
        animator.Set("isAttack", false);
        SetFire(false);
    }

    /// <summary>The arena's, as far as its boss has told it.</summary>
    private bool IsAtBorder => boOutL != boOutR && (dir.X < 0 ? Transform.Position.X <= boOutL.X : Transform.Position.X >= boOutR.X);

    private void Advance() => Transform.Position = (Transform.Position.Flat() + dir * Math.Min(MostStep, currentSpeed * Time.Delta)).Deep();

    private void Face(int side)
    {
        dir = new Vector2(side, 0);
        Transform.Angles = new Vector3(0, side < 0 ? 180 : 0, 0);
    }

    private void SetFire(bool on)
    {
        if (fireEffect != null)
            fireEffect.Active = on;
    }
}
