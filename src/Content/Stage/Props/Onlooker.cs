namespace Duskfable.Content;

/// <summary>Somebody who was beaten, and now only looks on: any figure, in one movement. Sent "Applaud", one on two legs claps and hops for a while.</summary>
public sealed class Onlooker : Component
{
    private const int Claps = 14;
    private const float ClapSeconds = 0.4f;

    /// <summary>The name of the drawing in art/figures.</summary>
    public string figure = "soldier";
    /// <summary>What it goes on doing: "idle", "sit", "daze" and so on, as its build knows it.</summary>
    public string does = "idle";

    private readonly Noises _hands = new();
    private Animator _animator = null!;

    protected override void Created()
    {
        _animator = new Animator(new AnimatorController("onlooker").Loop("bounce", "Applauds").Loop(does));
        Entity.With(_hands).Holding(new Entity(figure).With(new Puppet(figure) { Order = WorldOrder.Behind + 3 }, _animator));
    }

    public void Applaud() => Run(Applause());

    private IEnumerator<Wait> Applause()
    {
        _animator.Set("Applauds", true);
        for (var clap = 0; clap < Claps; clap++)
        {
            _hands.Make("brush");
            yield return Wait.Seconds(ClapSeconds);
        }
        _animator.Set("Applauds", false);
    }
}
