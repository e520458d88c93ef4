namespace Duskfable.Game;

/// <summary>The samurai who fights in arenas. He is there at once, never covers himself, and his blade cuts all that it sweeps.</summary>
public class Samurai2 : Samurai
{
    /// <summary>His blade while it cuts.</summary>
    public Entity colliderSlashDMG;

    public Samurai2() => LearnsAnew();

    protected override float StopMargin => 1;
    protected override float WardFade => 0;

    protected override void Appear() => daLenKhien = true;

    public override void Chem()
    {
        Stage.EnemyChemK();
        Voices.KeuAttSamuraiChem(audioS!, false);
        colliderSlashDMG.Active = true;
    }
}
