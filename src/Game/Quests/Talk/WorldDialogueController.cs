namespace Duskfable.Game;

/// <summary>A talk in bubbles over the heads of those who speak. Its lines go on by themselves, in real time.</summary>
public class WorldDialogueController : Component
{
    private const float UsualHold = 2.5f, ShortestHold = 0.1f;

    public Transform? npc, player, extra1, extra2;
    public string playerTag = GameTags.Player;
    public SpeechBubble bubble;
    public AudioSource npcAudio;
    /// <summary>Somebody clears his throat before he speaks.</summary>
    public AudioClip? lineSfx;

    public EventList onDialogueStart = new(), onLineShown = new(), onDialogueEnd = new(), onDialogueCancelled = new();

    private DialogueSequence? _sequence;
    private List<DialogueLine> _lines = [];
    private int _index = -1;
    private Routine? _waits;

    public bool IsActive { get; private set; }

    public void BindNPC(Transform speaker) => npc = speaker;
    public void CancelDialogue() => Finish(false);
    public void EndDialogue() => Finish(true);

    protected override void Disabled() => Finish(false);

    public bool TryStartDialogue(DialogueSequence? sequence)
    {
        if (sequence is null || IsActive || sequence.GetRuntimeLines() is not { Count: > 0 } lines)
            return false;
        Entity.Active = true;
        (_sequence, _lines, _index, IsActive) = (sequence, lines, -1, true);
        player = player.Alive() ?? Scene.FirstTagged(playerTag)?.Transform;
        onDialogueStart.Raise();
        if (IsActive)
            ShowNext();
        return IsActive;
    }

    private void ShowNext()
    {
        Stop(_waits);
        if (++_index >= _lines.Count)
        {
            Finish(true);
            return;
        }
        var line = _lines[_index];
        var speaker = SpeakerOf(line.speaker).Alive() ?? Transform;
        var anchor = speaker.Entity.GetDown<DialogueBubbleAnchor>(withInactive: true);
        var byPlayer = line.speaker == DialogueSpeaker.Player;
        bubble.Show(anchor?.Transform ?? speaker, line.text, !byPlayer, anchor?.offset ?? bubble.offsetAboveHead);
        npcAudio.Alive()?.PlayOnce(lineSfx);
        onLineShown.Raise();
        if (IsActive)
            _waits = Run(Hold(line.holdSeconds > 0 ? line.holdSeconds : _sequence!.defaultBubbleHoldSeconds));
    }

    private IEnumerator<Wait> Hold(float seconds)
    {
        yield return Wait.RealSeconds(MathF.Max(ShortestHold, seconds > 0 ? seconds : UsualHold));
        _waits = null;
        ShowNext();
    }

    private Transform? SpeakerOf(DialogueSpeaker speaker) => speaker switch
    {
        DialogueSpeaker.Player => player,
        DialogueSpeaker.Extra1 => extra1.Alive() ?? npc,
        DialogueSpeaker.Extra2 => extra2.Alive() ?? npc,
        _ => npc,
    };

    private void Finish(bool completed)
    {
        if (!IsActive)
            return;
        IsActive = false;
        Stop(_waits);
        bubble.Hide();
        _sequence?.ClearRuntimeCache();
        Entity.Active = false;
        (completed ? onDialogueEnd : onDialogueCancelled).Raise();
    }
}
