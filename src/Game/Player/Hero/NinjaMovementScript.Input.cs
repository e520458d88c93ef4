namespace Duskfable.Game;

/// <summary>The play controls, which the keys press, too. What comes while a state forbids it is dropped.</summary>
public partial class NinjaMovementScript
{
    public void Button_Right_press()
    {
        Btn_Right_bool = true;
        BtnRightTG = true;
        Btn_Left_bool = false;
        BtnLeftTG = false;
    }

    public void Button_Left_press()
    {
        Btn_Left_bool = true;
        BtnLeftTG = true;
        Btn_Right_bool = false;
        BtnRightTG = false;
    }

    public void Button_Left_release() => Btn_Left_bool = BtnLeftTG = false;

    /// <summary>Through the gate he walks on by himself.</summary>
    public void Button_Right_release()
    {
        if (!_hasLeft)
            Btn_Right_bool = BtnRightTG = false;
    }

    /// <summary>A jump's height does not depend on how long the button is held.</summary>
    public void Button_Jump_release() { }

    public void Button_Check_release()
    {
        Checking = false;
        AnimatorController.Set("Checking", false);
    }

    /// <summary>He stands still until the next press; what the player holds is remembered.</summary>
    public void StopMove() => Btn_Left_bool = Btn_Right_bool = false;

    public void GetControl() => MainEventsLog.Instance.GetControl();
    public void getct() => Stage.GetControl();

    /// <summary>Control is taken away for a finishing blow.</summary>
    public void DisablePlayerExecute()
    {
        Stage.RemoveControl();
        StopMove();
        AnimatorController.Set("Execute");
        CallLater(nameof(GetControl), 3.2f);
    }

    public void FootStep() => audioPlayer.Step();

    private void RestoreHeldInputs() => (Btn_Left_bool, Btn_Right_bool) = (BtnLeftTG, BtnRightTG);

    // ---- facing ----

    public void TurnLeft()
    {
        PlayerLooksRight = false;
        MySpriteOBJ.Scale = MySpriteOriginalScale with { X = -MySpriteOriginalScale.X };
        ModelObj.Angles = new Vector3(Transform.Angles.X, 180, -Transform.Angles.Z);
    }

    public void TurnRight()
    {
        PlayerLooksRight = true;
        MySpriteOBJ.Scale = MySpriteOriginalScale;
        ModelObj.Rotation = Transform.Rotation;
    }

    private void Turn(bool right)
    {
        if (right)
            TurnRight();
        else
            TurnLeft();
    }

    /// <summary>1 to the right, -1 to the left.</summary>
    public int Facing => PlayerLooksRight ? 1 : -1;

    /// <summary>The direction in effect is the one he faces; both together count as that.</summary>
    private bool HoldsForward => PlayerLooksRight ? Btn_Right_bool : Btn_Left_bool;
}
