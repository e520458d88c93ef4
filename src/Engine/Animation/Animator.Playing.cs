namespace Duskfable.Engine.Animation;

/// <summary>What plays: the choice of a line, the way through its clips, and their events.</summary>
public sealed partial class Animator
{
    /// <summary>Steps keep within these rates; a figure that hardly moves treads at its usual rate.</summary>
    private const float Treading = 0.1f, SlowestSteps = 0.5f, QuickestSteps = 1.7f;
    /// <summary>How much of a change of speed is felt in a sixtieth of a second.</summary>
    private const float SpeedSense = 0.2f;

    /// <summary>The controller's present line, or the passage that leads to it; null when a clip was called by its name.</summary>
    private AnimatorState? _state;
    /// <summary>The line's number in the controller; -1 when nothing was chosen yet.</summary>
    private int _line = -1;
    private PuppetBody? _puppet;
    private PuppetClip? _limbs;
    private Clip? _things;
    private ClipTargets? _targets;
    private Dictionary<Clip, ClipTargets>? _known;
    private ClipEvent[] _events = [];
    private int _nextEvent;
    /// <summary>The way through the clip in its own seconds; how much faster than usual it plays.</summary>
    private float _time, _pace = 1;
    private bool _ended = true;
    /// <summary>Nothing was played since the animator began, or began anew.</summary>
    private bool _fresh = true;
    /// <summary>Counts what was started, so that an event that starts something else ends the run through the old clip.</summary>
    private int _run;

    /// <summary>Where the entity was in the last frame, and about how fast it goes.</summary>
    private float _place, _going;

    /// <summary>Seconds until the movement that plays now strikes; infinite when it doesn't, or has done so.</summary>
    public float StrikesIn => _ended || _limbs is null || _state is not { Strike: not null }
        ? float.PositiveInfinity : (_limbs.NextStrike(_time) - _time) / _pace;

    private float ClipSeconds => MathF.Max(_limbs?.Seconds ?? 0, _things?.Seconds ?? 0);
    private bool Loops => _limbs?.Loop ?? _things?.Loop ?? false;

    // ---- clips by name ----

    /// <summary>Plays a clip from its start, without a controller.</summary>
    public void Play(string clip, float speed = 1) => CrossFade(clip, 0, speed);

    /// <summary>Like <see cref="Play"/>; a puppet's limbs take so long to come there.</summary>
    public void CrossFade(string clip, float seconds, float speed = 1)
    {
        _state = null;
        if (!Begin(clip, seconds))
            Log.Error($"There is no clip \"{clip}\"", this);
        _pace = speed;
    }

    /// <summary>Everything stays as it is now.</summary>
    public void StopClip()
    {
        _ended = true;
        _run++;
    }

    public bool Has(string clip) => ThingsClip(clip) is not null || FindPuppet()?.Drawing.Clip(clip) is not null;

    // ---- each frame ----

    internal void Advance()
    {
        var delta = (RealTime ? Time.RealDelta : Time.Delta) * Speed;
        ShowFirst();
        Choose();
        var run = _run;
        if (delta > 0)
            Move(delta * _pace * StepRate());
        if (_ended && run == _run)
            Choose();
        Show(delta);
    }

    /// <summary>Drops what was going on; the next clip takes over from the present pose.</summary>
    private void Forget()
    {
        _state = null;
        _line = -1;
        StopClip();
    }

    /// <summary>Drops what was going on, and nobody shall see that there was anything.</summary>
    private void BeginAnew()
    {
        Forget();
        // Its last clip may have ended by hiding it.
        _targets = null;
        _fresh = true;
        _puppet?.Settle();
    }

    /// <summary>Whoever appears is in its pose at once.</summary>
    private void ShowFirst()
    {
        if (!_fresh)
            return;
        if (_controller is not null)
            Choose();
        else if (PlayOnStart && DefaultClip.Length > 0)
            Play(DefaultClip);
        else if (PlayOnStart && FindPuppet() is not null)
            Play("idle");
        Show(0);
    }

    private void Choose()
    {
        if (_controller is null || _state?.Ending == AnimatorEnding.Stays)
            return;
        var states = _controller.States;
        var line = StartedByTrigger(states);
        if (line >= 0)
            Enter(line, states[line]);
        var isNamed = _state is null && !_ended;
        if (isNamed || _state?.Ending == AnimatorEnding.Stays)
            return;

        // The first loop that holds; while a one-shot plays, only among the lines above it.
        var over = _ended && (_state is null || _state.Ending == AnimatorEnding.Returns);
        var count = _state is { IsLoop: false } && !over ? _line : states.Count;
        for (var i = 0; i < count; i++)
        {
            var state = states[i];
            if (!state.IsLoop || !state.Holds(_values))
                continue;
            if (i != _line)
                Enter(i, _state is { IsLoop: true } ? _controller.Passage(_state.Clip, state.Clip) ?? state : state);
            else if (over)
                Enter(i, state);
            return;
        }
    }

    private int StartedByTrigger(List<AnimatorState> states)
    {
        for (var i = 0; i < states.Count; i++)
        {
            var state = states[i];
            if (state.IsLoop || _values[state.Trigger] == 0 || !state.Holds(_values))
                continue;
            _values[state.Trigger] = 0;
            return i;
        }
        return -1;
    }

    private void Enter(int line, AnimatorState state)
    {
        var blendSeconds = _fresh ? 0 : _controller!.BlendSeconds;
        _state = state;
        _line = line;
        if (!Begin(state.Clip, blendSeconds))
            _controller!.TellMissing(state.Clip, this);
        _pace = state.Seconds > 0 ? ClipSeconds / state.Seconds : 1;
    }

    private bool Begin(string clip, float blendSeconds)
    {
        _run++;
        _fresh = false;
        _puppet = FindPuppet();
        _limbs = _puppet?.Drawing.Clip(clip);
        _things = ThingsClip(clip);
        _targets = _things is null ? null : TargetsOf(_things);
        _events = _state is null ? _things?.Events ?? [] : _controller!.EventsOf(_state, _limbs, _things);
        _puppet?.Blend(_limbs?.Blend ?? blendSeconds);
        _time = 0;
        _pace = 1;
        _nextEvent = 0;
        _ended = _limbs is null && _things is null;
        return !_ended;
    }

    private void Move(float way)
    {
        var run = _run;
        var end = ClipSeconds;
        while (!_ended)
        {
            var goal = MathF.Min(_time + way, end);
            while (_nextEvent < _events.Length && _events[_nextEvent].Time <= goal)
            {
                var call = _events[_nextEvent++];
                Entity.Send(call.Operation, call.Argument, required: true);
                if (run != _run)
                    return;
            }
            way -= goal - _time;
            _time = goal;
            if (goal < end)
                return;

            if (!Loops)
            {
                _ended = true;
            }
            else if (end <= 0 || way <= 0)
            {
                return;
            }
            else
            {
                _time = 0;
                _nextEvent = 0;
            }
        }
    }

    /// <summary>How much faster than usual the legs go, so that the feet don't slide over the ground.</summary>
    private float StepRate()
    {
        float place = Transform.Position.X, way = MathF.Abs(place - _place);
        _place = place;
        if (_limbs is not { Speed: > 0 } || Time.Delta <= 0)
            return 1;

        _going += (way / Time.Delta - _going) * (1 - MathF.Pow(1 - SpeedSense, Time.DeltaInFrames));
        var rate = _going / (_limbs.Speed * Transform.WorldScale.Y);
        return rate < Treading ? 1 : Math.Clamp(rate, SlowestSteps, QuickestSteps);
    }

    private void Show(float delta)
    {
        if (_limbs is not null)
            _puppet?.Pose(_limbs, _time, delta);
        _targets?.Show(_time);
    }

    private ClipTargets TargetsOf(Clip clip)
    {
        _known ??= [];
        if (!_known.TryGetValue(clip, out var targets))
            _known[clip] = targets = new ClipTargets(clip, this);
        return targets;
    }

    private PuppetBody? FindPuppet() => GetDown<IPuppet>(withInactive: true)?.Body;

    private Clip? ThingsClip(string name) => Named(Clips, name) ?? (_controller is null ? null : Named(_controller.Clips, name));

    private static Clip? Named(Clip[] clips, string name)
    {
        foreach (var clip in clips)
        {
            if (clip.Name == name)
                return clip;
        }
        return null;
    }
}
