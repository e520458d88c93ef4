namespace Duskfable.Game;

/// <summary>Knockback: what knocks him down ("ngã ngửa"). Also what slows or holds him.</summary>
public partial class NinjaMovementScript
{
    internal bool ngaNgua;

    /// <summary>Falls away from the source; in the air he is not pushed.</summary>
    public void NgaNgua(Vector3 tarVo) => KnockDown(tarVo, IsGrounded ? BatRaForce : 0);

    /// <summary>A strong blow: twice the push, and only on the ground.</summary>
    public void NgaNguaManh(Vector3 tarVo)
    {
        if (IsGrounded)
            KnockDown(tarVo, 2 * BatRaForce);
    }

    private void KnockDown(Vector3 source, float force)
    {
        if (!May(Forbids.KnockDown))
            return;
        ngaNgua = true;
        myRigid2D.Velocity = Vector2.Zero;
        HoldFacing();
        var fromRight = source.X > Transform.Position.X;
        if (force > 0)
            myRigid2D.AddForce(new Vector2(fromRight ? -force : force, 0));
        AnimatorController.Set(fromRight == PlayerLooksRight ? "NgaRaSau" : "NgaRaTruoc");
        AnimatorController.Set("NgaNgua", true);
        Checking = true;
        audioPlayer.NgaNguaAudioPlay();
        Run(GetUp());
    }

    private IEnumerator<Wait> GetUp()
    {
        yield return Wait.Seconds(tgbthuongNgaNgua);
        AnimatorController.Set("NgaNgua", false);
        Checking = ngaNgua = false;
        RestoreHeldInputs();
    }

    /// <summary>He limps or cannot stir: nobody runs away like that.</summary>
    public bool IsCaught => isHurt || Freezz;

    /// <summary>Limps for a while; takes no health.</summary>
    public void NinjaHurt()
    {
        if (BVed)
            return;
        EndTransformation();
        audioPlayer.playerDinhBayGau();
        Limp();
    }

    public void TrapHurt()
    {
        if (!isDieing)
            NinjaHurt();
    }

    /// <summary>Seized ("vồ"): down, then limping.</summary>
    public void NinjaBiVo(Vector3 tarVo)
    {
        if (BVed || isTransing)
            return;
        NgaNgua(tarVo);
        Limp();
    }

    private void Limp()
    {
        isHurt = true;
        PlayerSpeed = hurtSpeed;
        hurtTime = Time.Now + hurtDelay;
        AnimatorController.Set("Hurt", true);
    }

    /// <summary>Held by a trap; protection does not help.</summary>
    public void TrapHold(float holdTime)
    {
        if (isInWind)
            return;
        Freezz = true;
        myRigid2D.Velocity = Vector2.Zero;
        EndTransformation();
        audioPlayer.playerDinhBayGau();
        AnimatorController.Set("Stun", true);
        Run(Hold(holdTime));
    }

    private IEnumerator<Wait> Hold(float seconds)
    {
        yield return Wait.Seconds(seconds);
        AnimatorController.Set("Stun", false);
        Freezz = false;
    }

    public IEnumerator<Wait> FreeRun(float holdTime)
    {
        yield return Wait.Seconds(holdTime);
        Freezz = false;
    }
}
