namespace Duskfable.Game;

/// <summary>Paper that bars the way. Each blow tears it a little, and the last one for good; so does a dash through it.</summary>
public class PaperWall : LonQua
{
    private int _blows = 3;

    /// <summary>What hangs there at first, and afterwards.</summary>
    public Entity whole, torn;
    /// <summary>They fly at each blow.</summary>
    public ParticleSystem scraps;
    public AudioSource tears;

    protected override void Frame()
    {
        base.Frame();
        if (isLon && HoldsHero())
            Tear();
    }

    public void Hit()
    {
        scraps.Transform.Position = scraps.Transform.Position with { Y = NinjaMovementScript.Instance.Transform.Position.Y };
        scraps.Play();
        tears.Play();
        if (--_blows == 0)
            Tear();
    }

    private void Tear()
    {
        scraps.Play();
        tears.Play();
        torn.Active = true;
        whole.Active = false;
        coll.Running = false;
        coll.Discard();
        Discard();
    }
}
