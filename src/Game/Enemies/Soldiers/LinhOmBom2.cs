namespace Duskfable.Game;

/// <summary>The soldier who hugs a bomb, in arenas. Two blows of the hero are enough for him, however strong he is by then.</summary>
public class LinhOmBom2 : LinhOmBom
{
    private const float Blows = 1.5f;

    public LinhOmBom2() => LearnsAnew();

    protected override void Enabled()
    {
        base.Enabled();
        MatchHero(Blows);
    }

    public override void AttackNo()
    {
        if (!bomb.Burst(throwsDown: true))
            return;
        currentHealth = 0;
        ChetNo = true;
        hbar.Alive()?.UpdateBar(0);
    }
}
