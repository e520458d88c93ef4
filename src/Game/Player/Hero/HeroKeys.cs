namespace Duskfable.Game;

/// <summary>
/// The keys press the play controls, while these are there; what is held when they come back counts again. They are read once a frame, before
/// its first physics step if it has one: so he answers in the frame of the key.
/// </summary>
internal sealed class HeroKeys(NinjaMovementScript hero)
{
    private int _frameRead;
    private bool _left, _right;

    /// <summary>The play controls were there when the keys were last read.</summary>
    public bool HadControl { get; private set; }

    public void Read()
    {
        if (_frameRead == Time.FrameIndex)
            return;
        _frameRead = Time.FrameIndex;
        // A key that goes down and up within one frame is let go in the next.
        var leftUp = _left && !Input.Held(Keys.Left);
        var rightUp = _right && !Input.Held(Keys.Right);
        if (leftUp)
            hero.Button_Left_release();
        if (rightUp)
            hero.Button_Right_release();
        _left = Input.Held(Keys.Left);
        _right = Input.Held(Keys.Right);
        var hadControl = HadControl;
        HadControl = hero.Stage.HasControl;
        if (Input.Pressed(Keys.Escape))
            hero.PauseOrResume();
        if (!HadControl)
            return;
        // A key that is still down counts again when control comes back, and when the other one is let go.
        if (Input.Pressed(Keys.Left) || Input.Held(Keys.Left) && (!hadControl || rightUp))
            hero.Button_Left_press();
        if (Input.Pressed(Keys.Right) || Input.Held(Keys.Right) && (!hadControl || leftUp))
            hero.Button_Right_press();
        // What has just closed a board was not meant for him.
        if (hadControl)
            ReadActions();
    }

    private void ReadActions()
    {
        if (Input.Pressed(Keys.A))
            hero.Button_Jump_press();
        if (Input.Pressed(Keys.S))
            hero.Button_Attack_Press();
        if (Input.Pressed(Keys.D))
            hero.Button_Dash_press();
        if (Input.Pressed(Keys.W))
            hero.Button_Trans_press();
    }
}
