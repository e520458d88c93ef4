namespace Duskfable.Game;

/// <summary>Here he comes without being paid.</summary>
public class SummonSamurai2 : HeroTrigger
{
    public Samurai Linh;
    public Entity FxXuatHien;

    protected override void Entered()
    {
        Pool.Spawn(FxXuatHien, Linh.Transform.Position);
        Linh.Come();
        Entity.Destroy();
    }
}
