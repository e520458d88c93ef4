namespace Duskfable.Engine.Animation;

/// <summary>
/// Which clip plays when, by the names that the game sets. The lines stand in the order of their importance: the first loop whose
/// conditions hold plays, and one that stands above a one-shot cuts it short.
/// <code>
/// new AnimatorController("spearman")
///     .Final("Die", "death")
///     .Once("Attack", "attack", when: "AttackStyle=1", strike: "AttackOneHit")
///     .Loop("walk", when: "Follow &amp; !Stun")
///     .Loop("idle")
/// </code>
/// Conditions are "Name", "!Name", "Name=2", "Name&lt;2", "Name&gt;0.1", joined by &amp;.
/// </summary>
public sealed class AnimatorController
{
    /// <summary>The moment at which a blow lands, a shot leaves or a spell is cast.</summary>
    internal const string StrikeCue = "Strike";

    private readonly Dictionary<string, int> _values = [];
    private readonly List<float> _starting = [];
    private readonly List<AnimatorState> _states = [];
    private readonly Dictionary<string, string> _cues = [];
    private readonly Dictionary<(string From, string To), AnimatorState> _passages = [];
    private readonly Dictionary<(AnimatorState, PuppetClip?, Clip?), ClipEvent[]> _events = [];
    private readonly HashSet<string> _missing = [];
    private readonly int _baseStates;

    public AnimatorController(string name) => Name = name;

    /// <summary>Like another one; lines that are added stand above the other's.</summary>
    public AnimatorController(string name, AnimatorController like)
    {
        Name = name;
        _values = new(like._values);
        _starting = [.. like._starting];
        _states = [.. like._states];
        _cues = new(like._cues);
        _passages = new(like._passages);
        Clips = like.Clips;
        _baseStates = _states.Count;
    }

    public string Name { get; }
    /// <summary>Clips of plain things that the lines name.</summary>
    public Clip[] Clips { get; init; } = [];
    /// <summary>How long a puppet takes from one movement into the next.</summary>
    public float BlendSeconds { get; init; } = 0.1f;

    internal List<AnimatorState> States => _states;
    internal List<float> Starting => _starting;

    // ---- lines ----

    /// <summary>Plays while its conditions hold and no one-shot does.</summary>
    public AnimatorController Loop(string clip, string when = "", string events = "") =>
        Add(new AnimatorState { Clip = clip, Ending = AnimatorEnding.Loops, Conditions = Read(when), Events = ClipEvent.Read(events) });

    /// <summary>
    /// Plays once from its start each time the trigger is set, then the loop returns. <paramref name="seconds"/> stretches it;
    /// <paramref name="strike"/> is the operation that is called when the clip strikes, <paramref name="events"/> are further ones
    /// by the clip's frames: "30 EnableCollider, 42 DisableCollider".
    /// </summary>
    public AnimatorController Once(string trigger, string clip, string when = "", float seconds = 0, string? strike = null, string events = "") =>
        Shot(AnimatorEnding.Returns, trigger, clip, when, seconds, strike, events);

    /// <summary>Like <see cref="Once"/>, but it keeps its last frame until another line is started by a trigger.</summary>
    public AnimatorController Hold(string trigger, string clip, string when = "", float seconds = 0, string? strike = null, string events = "") =>
        Shot(AnimatorEnding.Holds, trigger, clip, when, seconds, strike, events);

    /// <summary>Like <see cref="Hold"/>, but nothing follows: a death.</summary>
    public AnimatorController Final(string trigger, string clip, string when = "", float seconds = 0, string? strike = null, string events = "") =>
        Shot(AnimatorEnding.Stays, trigger, clip, when, seconds, strike, events);

    /// <summary>
    /// Plays a clip on the way from one loop to another: "land" between "fall" and "idle". An empty name stands for any clip.
    /// It gives way as soon as the loop that it leads to no longer holds.
    /// </summary>
    public AnimatorController Between(string from, string to, string clip)
    {
        _passages[(from, to)] = new AnimatorState { Clip = clip, Ending = AnimatorEnding.Returns };
        return this;
    }

    /// <summary>The operation that a cue of the clips calls, such as "Step"; cues that nobody asked for are silent.</summary>
    public AnimatorController On(string cue, string operation)
    {
        _cues[cue] = operation;
        return this;
    }

    /// <summary>A value that holds before the game sets it.</summary>
    public AnimatorController Start(string name, float value)
    {
        _starting[ValueOf(name)] = value;
        return this;
    }

    // ---- for the animator ----

    /// <summary>The number under which a value is kept, or -1 when no line asks for it.</summary>
    internal int Value(string name) => _values.GetValueOrDefault(name, -1);

    internal AnimatorState? Passage(string from, string to) =>
        _passages.GetValueOrDefault((from, to)) ?? _passages.GetValueOrDefault(("", to)) ?? _passages.GetValueOrDefault((from, ""));

    /// <summary>
    /// What a line calls while it plays these clips: their cues, as far as somebody wants to hear them, and its own events.
    /// </summary>
    internal ClipEvent[] EventsOf(AnimatorState state, PuppetClip? limbs, Clip? things)
    {
        if (!_events.TryGetValue((state, limbs, things), out var events))
        {
            _events[(state, limbs, things)] = events =
            [
                .. (limbs?.Events ?? []).Select(cue => cue with { Operation = Listener(cue.Operation, state) }).Where(call => call.Operation.Length > 0)
                    .Concat(things?.Events ?? []).Concat(state.Events).OrderBy(call => call.Time),
            ];
        }
        return events;
    }

    /// <summary>Says once that a line's clip doesn't exist.</summary>
    internal void TellMissing(string clip, Animator animator)
    {
        if (_missing.Add(clip))
            Log.Error($"The animator controller {Name} plays \"{clip}\", which is no clip", animator);
    }

    private string Listener(string cue, AnimatorState state) =>
        (cue == StrikeCue ? state.Strike : null) ?? _cues.GetValueOrDefault(cue, "");

    private AnimatorController Shot(AnimatorEnding ending, string trigger, string clip, string when, float seconds, string? strike, string events) =>
        Add(new AnimatorState
        {
            Clip = clip, Ending = ending, Trigger = ValueOf(trigger), Conditions = Read(when), Seconds = seconds, Strike = strike,
            Events = ClipEvent.Read(events),
        });

    private AnimatorController Add(AnimatorState state)
    {
        _states.Insert(_states.Count - _baseStates, state);
        return this;
    }

    private AnimatorCondition[] Read(string when) =>
        [.. when.Split('&', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(text => AnimatorCondition.Read(text, ValueOf))];

    private int ValueOf(string name)
    {
        if (_values.TryGetValue(name, out var value))
            return value;
        _starting.Add(0);
        return _values[name] = _starting.Count - 1;
    }
}
