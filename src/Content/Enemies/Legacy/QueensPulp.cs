namespace Duskfable.Content;

/// <summary>When the queen bursts, what she has chewed flies about.</summary>
internal sealed class QueensPulp : Component
{
    private static readonly ParticleLook Shreds =
        ParticleLooks.Scraps with { Tints = [StageColours.Cream, StageColours.Ink, StageColours.Dusk], Size = (0.16f, 0.42f), Speed = (4, 11) };

    public required Enemy_FlyBoss queen;

    protected override void Frame()
    {
        if (!queen.EnemyDead)
            return;
        Running = false;
        var place = Transform.Position;
        var burst = PropKit.Burst("pulp", place.X, place.Y, (ParticleLooks.Ring, 1), (Shreds, 46), (ParticleLooks.Dust, 14));
        burst.Active = true;
        Scene.Add(burst);
    }
}
