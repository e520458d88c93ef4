namespace Duskfable.Game;

/// <summary>Throws ("phi"), also the golden ones that finish an enemy who offers himself.</summary>
public partial class NinjaMovementScript
{
    private const float AirHoldSeconds = 0.2f;
    private const float PoseSeconds = 0.7f;

    /// <summary>Two throwing poses take turns: 75 and 25.</summary>
    internal int FiRandomInt;
    /// <summary>Throws whose pose still shows, and those that hold him in the air.</summary>
    internal int fistack, fiAirstack;

    /// <summary>How he finishes an enemy: 1 to 3.</summary>
    internal int kstyle, preKstile;

    private void BeginThrow()
    {
        Stage.FiCoolDownFill(FiCoolDown);
        Run(Throw());
        Run(CoolThrow());
    }

    private IEnumerator<Wait> Throw()
    {
        canFi = false;
        AnimatorController.Set("Fing", !IsGrounded);
        FiRandomInt = FiRandomInt < 50 ? 75 : 25;
        AnimatorController.Set("FiRandomInt", FiRandomInt);
        AnimatorController.Set("DJ", false);
        AnimatorController.Set("Fi");
        fistack++;
        AudioSource_Fi.Alive()?.Play();

        PlayerShoot.Instance.Attack2(FiPos.Position - new Vector3(0, Sitting ? 0.5f : 0, 0));
        if (CharacterStatsInGame.totalBanSauDash > 0)
            CharacterStatsInGame.totalBanSauDash--;

        if (StopFallingWhenFiInTheAir && !WallTouch && !IsGrounded)
        {
            fiAirstack++;
            var velocity = myRigid2D.Velocity;
            myRigid2D.Velocity = Vector2.Zero;
            FiInAiring = true;
            yield return Wait.Seconds(AirHoldSeconds);

            if (--fiAirstack <= 0)
            {
                FiInAiring = false;
                if (velocity.Y < 0)
                    myRigid2D.Velocity = velocity;
            }
        }
        yield return Wait.Seconds(PoseSeconds);

        if (--fistack <= 0)
            AnimatorController.Set("Fing", false);
    }

    private IEnumerator<Wait> CoolThrow()
    {
        yield return Wait.Seconds(FiCoolDown);
        canFi = true;
    }

    /// <summary>An enemy offers himself to the finishing throw, on his right or left side.</summary>
    public void DauBonEmDay(Transform ene, Transform eh, Transform eb, bool EnemylockR)
    {
        if (PlayerLooksRight == EnemylockR)
        {
            GoldenThrow.SetTarget(ene, eh, 1);
            kstyle = preKstile = 1;
            return;
        }
        while (kstyle == preKstile)
        {
            var draw = Rng.Int(1, 100);
            kstyle = draw <= 30 ? 1 : draw > 70 ? 3 : 2;
        }
        preKstile = kstyle;
        GoldenThrow.SetTarget(ene, kstyle == 2 ? eb : eh, kstyle);
    }

    public void DauBonEmDay2(Transform ene, Transform eh, Transform eb, bool EnemylockR)
    {
        GoldenThrow.SetTarget(ene, eb, 2);
    }

    /// <summary>The finishing throw leaves his hand.</summary>
    public void ThrowGolden()
    {
        var golden = GoldenThrow;
        golden.Transform.Attach(null);
        golden.Transform.Position = FiPos.Position;
        golden.Transform.Rotation = Quaternion.Identity;
        golden.Entity.Active = true;
    }

    private FiTieuGolden GoldenThrow => PlayerLooksRight ? FiGR : FiGL;

    // ---- told by the enemies ----

    public void NinjaKilledEnemy(Vector3 position) => Stage.EnemyDeath();
    /// <summary>Of those who leave nothing.</summary>
    public void NinjaKilledEnemyNoRw(Vector3 position) => Stage.EnemyDeath();

    public void CritEnemy() => effController.Crit();
    public void CritEnemyX() => effController.CritX();
}
