namespace Duskfable.Game;

/// <summary>Gives its thing back some time after each appearance.</summary>
public class AutoPooling : Component
{
    public float ExistTime = 2;

    protected override void Enabled()
    {
        CancelCalls(nameof(PoolAuto));
        CallLater(nameof(PoolAuto), ExistTime);
    }

    public void PoolAuto() => Pool.Despawn(Entity);
}
