namespace Duskfable.Game;

/// <summary>
/// The keys press the play controls, while these are there; what is held when they come back counts again. They are read once a frame, before
/// its first physics step if it has one: so he answers in the frame of the key.
/// </summary>
internal sealed class HeroKeys(NinjaMovementScript hero)
{
    private int _frameRead;
    /// <summary>As they counted when the keys were last read: the arrows, and the play controls.</summary>
    private bool _left, _right, _hadControl;
    /// <summary>An arrow went down, and no step has moved him by it yet.</summary>
    private bool _isNew;

    /// <param name="moves">A step follows, which moves him.</param>
    public void Read(bool moves = false)
    {
        if (_frameRead == Time.FrameIndex)
            return;
        _frameRead = Time.FrameIndex;
        // However short its press was, an arrow is let go only in the frame after the one that has moved him.
        bool leftUp = _left && !_isNew && !Input.Held(Keys.Left), rightUp = _right && !_isNew && !Input.Held(Keys.Right);
        (_left, _right) = (Input.Held(Keys.Left) || _left && !leftUp, Input.Held(Keys.Right) || _right && !rightUp);
        _isNew = !moves && (_isNew || Input.Pressed(Keys.Left) || Input.Pressed(Keys.Right));
        if (leftUp)
            hero.Button_Left_release();
        if (rightUp)
            hero.Button_Right_release();
        var hadControl = _hadControl;
        _hadControl = hero.Stage.HasControl;
        if (!_hadControl)
            return;
        // What is open has this key for itself. And nobody fights on while the player is at another window.
        if (Input.Pressed(Keys.Escape) && !MenuKeys.AnyOpen || Input.LooksAway)
            hero.AskForPause();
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
