namespace Duskfable.Game;

/// <summary>
/// An altar that sells a duel. It sinks under the hero, and once it is deep enough and he can pay, it takes his coins and calls its samurai.
/// </summary>
public class SummonSamurai : Component
{
    private const float BeforeHeComes = 0.3f;
    private const float BeforeItGoes = 5;

    /// <summary>Three, five or ten thousand coins.</summary>
    public enum Gia { k3, k5, k10 }

    public Gia Price;
    public float speed = 1.2f;
    /// <summary>Below the first it takes his money; the second is its way's end. Both stay where they are when it moves.</summary>
    public Transform border, targetPosition;
    /// <summary>Boards with its price; only the right one hangs there.</summary>
    public Entity k3p, k5p, k10p;
    /// <summary>What hangs on the altar ("con", child), and on what it hangs, which doesn't sink.</summary>
    public Transform Son, Father;
    /// <summary>Falls down when he has paid.</summary>
    public Tween black;
    public Samurai Linh;
    /// <summary>What he comes in.</summary>
    public Entity FxXuatHien;

    internal Vector3 StartPosition, EndPosition, BorderPosition;
    /// <summary>The hero stands on it ("đi xuống", it goes down); he has paid; it has arrived.</summary>
    public bool end;
    internal bool DiXuong, finish;
    internal int priz;

    protected override void Started()
    {
        StartPosition = Transform.Position;
        EndPosition = targetPosition.Position;
        BorderPosition = border.Position;
        Father.Attach(null);
        Son.Attach(Father);
        priz = Price switch { Gia.k3 => 3000, Gia.k5 => 5000, _ => 10000 };
        k3p.Active = Price == Gia.k3;
        k5p.Active = Price == Gia.k5;
        k10p.Active = Price == Gia.k10;
    }

    protected override void ContactBegin(Contact contact)
    {
        var standsOnIt = contact.PointCount > 0 && contact.Point(0).Normal.Y < 0;
        if (standsOnIt && contact.Entity.Tag == GameTags.Player)
            Carry(true);
    }

    protected override void ContactEnd(Contact contact)
    {
        if (contact.Entity.Tag == GameTags.Player)
            Carry(false);
    }

    protected override void Disabled() => Carry(false);

    /// <summary>Whoever stands on it sees what he could pay.</summary>
    private void Carry(bool hero)
    {
        if (hero != DiXuong)
            MainEventsLog.Instance?.ShowPurse(hero);
        DiXuong = hero;
    }

    protected override void PhysicsStep()
    {
        if (end)
            return;
        var hasArrived = Transform.StepTo(DiXuong || finish ? EndPosition : StartPosition, speed);
        if (!finish && Transform.Position.Y < BorderPosition.Y && MainEventsLog.Instance.coin >= priz)
        {
            finish = true;
            Run(Summon());
        }
        end = finish && hasArrived;
        Need<Collider>().Running = !end;
    }

    private IEnumerator<Wait> Summon()
    {
        Pool.Spawn(FxXuatHien, Linh.Transform.Position);
        black.Play();
        MainEventsLog.Instance.TruPhiSum(priz);
        yield return Wait.Seconds(BeforeHeComes);
        Linh.Come();
        yield return Wait.Seconds(BeforeItGoes);
        Son.Entity.Destroy();
        Entity.Destroy();
    }
}
