namespace Duskfable.Engine.Animation;

/// <summary>
/// Plays clips on an entity and what hangs below it, as the named values say that the game sets; names that the controller doesn't
/// ask for are ignored. Without a controller it plays clips by name.
/// </summary>
public sealed partial class Animator : Component
{
    private AnimatorController? _controller;
    private float[] _values = [];

    public Animator() { }
    public Animator(AnimatorController controller) => Controller = controller;

    /// <summary>Assigning one starts anew with its own values, even if it is the same.</summary>
    public AnimatorController? Controller
    {
        get => _controller;
        set
        {
            _controller = value;
            ResetValues();
            Forget();
        }
    }

    /// <summary>Clips of plain things that can be played without a controller.</summary>
    public Clip[] Clips { get; set; } = [];
    /// <summary>Played from the start when there is no controller; a figure without one idles.</summary>
    public string DefaultClip { get; set; } = "";
    public bool PlayOnStart { get; set; } = true;
    /// <summary>0 stands still and calls nothing.</summary>
    public float Speed { get; set; } = 1;
    /// <summary>Goes on while the game's time stands still.</summary>
    public bool RealTime { get; set; }

    // ---- what is under way ----

    /// <summary>The clip that the controller plays; empty when it has come to its end.</summary>
    public string Playing => _ended || _state is null ? "" : _state.Clip;

    /// <summary>
    /// Seconds until the present clip calls an operation the next time, or for the nth time, counted from 0. Negative when it won't.
    /// </summary>
    public float Until(string operation, int nth = -1)
    {
        for (int i = 0, calls = 0; i < _events.Length; i++)
        {
            if (_events[i].Operation != operation)
                continue;
            if (i >= _nextEvent && (nth < 0 || calls == nth))
                return (_events[i].Time - _time) / _pace;
            calls++;
        }
        return -1;
    }

    // ---- named values ----

    /// <summary>Fires a trigger: it waits until a line uses it or it is reset.</summary>
    public void Set(string trigger) => Write(trigger, 1);
    public void Set(string name, bool value) => Write(name, value ? 1 : 0);
    public void Set(string name, int value) => Write(name, value);
    public void Set(string name, float value) => Write(name, value);
    public void Reset(string trigger) => Write(trigger, 0);
    public bool Bool(string name) => Read(name) != 0;
    public float Float(string name) => Read(name);

    /// <summary>Back to the template: what a pool does with a copy that is used again.</summary>
    internal void Restart()
    {
        ResetValues();
        BeginAnew();
    }

    protected internal override void Enabled()
    {
        Animators.Add(this);
        ShowFirst();
    }

    protected internal override void Disabled()
    {
        Animators.Remove(this);
        if (!Entity.ActiveInScene)
            FallAsleep();
    }

    /// <summary>An entity that sleeps keeps its values, but not what was going on.</summary>
    private void FallAsleep()
    {
        if (_controller is not null)
        {
            foreach (var state in _controller.States)
            {
                if (!state.IsLoop)
                    _values[state.Trigger] = 0;
            }
        }
        BeginAnew();
    }

    private void ResetValues() => _values = _controller is null ? [] : [.. _controller.Starting];

    private void Write(string name, float value)
    {
        var index = _controller?.Value(name) ?? -1;
        if (index >= 0)
            _values[index] = value;
    }

    private float Read(string name)
    {
        var index = _controller?.Value(name) ?? -1;
        return index >= 0 ? _values[index] : 0;
    }
}
