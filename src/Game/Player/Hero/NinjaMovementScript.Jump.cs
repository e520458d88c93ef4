namespace Duskfable.Game;

/// <summary>Jumps from the ground, in the air (double jump) and off walls (wall jump).</summary>
public partial class NinjaMovementScript
{
    private const float JumpBoost = 0.02f;
    /// <summary>The hero holds on to what he has just grabbed for so long.</summary>
    private const float GrabSeconds = 0.05f;

    public void Button_Jump_press()
    {
        if (Treoing)
        {
            if (Time.Now - timeNgoi < GrabSeconds)
                return;
            Treoing = false;
            LetGo("Treo");
        }
        if (Sitting)
        {
            Sitting = false;
            LetGo("Ngoi");
        }
        if (!May(Forbids.Jump) && !allowToJump)
            return;

        JustPressedSpace = JumpPressSteps;
        Btn_Jump_bool = true;
        timeNgoi = Time.Now;
        if (IsGrounded)
        {
            JumpOffGround();
            return;
        }
        if (DoubleJump && !WallTouch)
            JumpInAir();
        if (WallTouch || walljump_count > 0)
            JumpOffWall();
    }

    private void LetGo(string pose)
    {
        AnimatorController.Set(pose, false);
        AnimatorController.Reset("Fi");
        RestoreHeldInputs();
        // However soon he leaps on, the one in the air is still to follow.
        j2 = 2;
    }

    private void JumpOffGround()
    {
        DJ_available = true;
        AnimatorController.Set("Jumping", true);
        FullJump();
        walljump_count = 0;
        _lead.BeginJump();
    }

    private void JumpInAir()
    {
        if (j2 == 2)
        {
            DJ_available = true;
            FullJump();
            return;
        }
        if (!DJ_available)
            return;
        DJ_available = false;
        audioPlayer.JumpPlay();
        JumpForceCount = JumpBoost;
        if (tiLeLon >= Rng.Int(1, 100))
        {
            DJing = true;
            AnimatorController.Set("DJ", true);
        }
        myRigid2D.Velocity = new Vector2(myRigid2D.Velocity.X, JumpForce);
        JumpParticles_doublejump.Alive()?.Emit(5);
    }

    private void FullJump()
    {
        audioPlayer.JumpPlay();
        JumpForceCount = JumpBoost;
        EndSomersault();
        myRigid2D.AddForce(-_pressing);
        _pressing = Vector2.Zero;
        var up = NinjaVisualRoot.Up;
        myRigid2D.Velocity = new Vector2(myRigid2D.Velocity.X + up.X * JumpForce, up.Y * JumpForce);
        JumpParticles_floor.Alive()?.Emit(5);
        j2 = 0;
    }

    /// <summary>On a wall he faces away from it, so the push leads away.</summary>
    private void JumpOffWall()
    {
        if (walljump_count <= 0)
            NoNeedForSafeJump_bool = true;
        EndSomersault();
        j2 = 0;
        walljump_count = 0;
        DJ_available = true;
        audioPlayer.JumpPlay();
        WallTouch = false;
        JumpForceCount = JumpBoost;
        JumpParticles_wall.Alive()?.Emit(7);
        myRigid2D.Velocity = Vector2.Zero;
        myRigid2D.AddForce(new Vector2(JumpForce * 32 * Facing, 0));
    }

    private void EndSomersault()
    {
        DJing = false;
        AnimatorController.Set("DJ", false);
    }
}
