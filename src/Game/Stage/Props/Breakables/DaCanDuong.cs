namespace Duskfable.Game;

/// <summary>A rock in the way ("đá cản đường") that gives way to shots and slashes.</summary>
public class DaCanDuong : Component
{
    private const float SlashGap = 0.31f;
    private const float GoneSeconds = 5;

    public Animator anim;
    public float hp = 3;
    /// <summary>What a shot takes, and what a slash or dash ("chém") takes.</summary>
    public float hitP = 0.5f, chemP = 1;
    internal bool isAlive;
    /// <summary>No slash counts before this moment.</summary>
    internal float timeController;

    protected override void Created() => isAlive = true;

    public void Hit()
    {
        if (!isAlive)
            return;
        anim.Set("Hit");
        hp -= hitP;
        Check();
    }

    public void DashOver2() => DashOver();

    public void DashOver()
    {
        if (!isAlive)
            return;
        if (Time.Now >= timeController)
        {
            anim.Set("Hit");
            timeController = Time.Now + SlashGap;
            hp -= chemP;
            EffectController.Instance.ToeDat(Transform.Position.X, Transform.Position.Y);
        }
        Check();
    }

    private void Check()
    {
        if (hp <= 0)
            Broke();
    }

    private void Broke()
    {
        isAlive = false;
        anim.Reset("Hit");
        Need<Collider>().Running = false;
        anim.Set("Die");
        Entity.Destroy(GoneSeconds);
    }
}
