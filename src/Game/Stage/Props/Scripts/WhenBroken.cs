namespace Duskfable.Game;

/// <summary>Shows and hides some things as soon as another one is broken or beaten: a jar, a door of clay or boards, a queen.</summary>
public class WhenBroken : Component
{
    /// <summary>Farther away the stage itself switches things off.</summary>
    private const float Sight = 20;

    public Entity? thing;
    public Entity[] HienOBJ = [], AnOBJ = [];

    private Collider? _barrier;

    protected override void Started() => _barrier = thing.Alive()?.GetDown<Collider>();

    protected override void Frame()
    {
        if (!IsBroken)
            return;
        Optional.Show(HienOBJ);
        Optional.Hide(AnOBJ);
        Entity.Destroy();
    }

    private bool IsBroken => _barrier == null || !_barrier.Running && HeroWatch.IsNear(_barrier.Transform, Sight);
}
