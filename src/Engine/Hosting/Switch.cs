namespace Duskfable.Engine.Hosting;

/// <summary>A key or a finger over the frames. One that goes down and up between two frames still counts as pressed.</summary>
internal struct Switch
{
    private bool _down, _wentDown, _wentUp, _wasHeld;

    public bool Held { get; private set; }
    public bool Pressed { get; private set; }
    public bool Released { get; private set; }

    public void Turn(bool down)
    {
        if (down == _down)
            return;
        _down = down;
        _wentDown |= down;
        _wentUp |= !down;
    }

    /// <summary>Sums up what has happened since the last frame; what is not allowed counts as up.</summary>
    public void BeginFrame(bool allowed)
    {
        var down = _down && allowed;
        Pressed = _wentDown && allowed;
        Held = down || Pressed;
        Released = (_wasHeld || Pressed) && (_wentUp || !down);
        _wasHeld = down;
        _wentDown = _wentUp = false;
    }

    public void GoOn() => Pressed = Released = false;
}
