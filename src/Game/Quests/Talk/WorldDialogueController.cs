namespace Duskfable.Game;

/// <summary>A talk in bubbles over the heads of those who speak, while play goes on. Its lines go on by themselves, in real time.</summary>
public class WorldDialogueController : Component
{
    private const float UsualHold = 2.5f;
    private const float ShortestHold = 0.1f;

    public Transform? npc, player, extra1, extra2;
    public bool autoFindPlayer = true;
    public string playerTag = GameTags.Player;
    public SpeechBubble bubble;
    public AudioSource npcAudio, playerAudio, sequenceAudio;
    /// <summary>A bubble appears.</summary>
    public AudioClip? lineSfx;

    public EventList onDialogueStart = new(), onLineShown = new(), onDialogueEnd = new(), onDialogueCancelled = new();

    private DialogueSequence? _sequence;
    private List<DialogueLine> _lines = [];
    private int _index = -1;
    private Routine? _waits;

    public bool IsActive { get; private set; }
    public bool IsLastLine => _lines.Count > 0 && _index == _lines.Count - 1;

    public void BindNPC(Transform npcTransform) => npc = npcTransform;

    public void BindSpeakers(Transform npcMain, Transform playerMain, Transform? extra1Speaker, Transform? extra2Speaker)
    {
        npc = npcMain;
        player = playerMain;
        extra1 = extra1Speaker;
        extra2 = extra2Speaker;
    }

    public void StartDialogue(DialogueSequence? newSequence) => TryStartDialogue(newSequence);
    public void CancelDialogue() => Finish(false);
    public void EndDialogue() => Finish(true);

    protected override void Disabled() => Finish(false);

    public bool TryStartDialogue(DialogueSequence? newSequence)
    {
        if (newSequence is null || IsActive || !Running)
            return false;
        var lines = newSequence.GetRuntimeLines();
        if (lines.Count == 0 || bubble == null)
        {
            if (lines.Count > 0)
                Log.Error("[WorldDialogueController] Chưa gán SpeechBubble instance. Dialogue không bắt đầu và quest không bị tiến triển nhầm.");
            newSequence.ClearRuntimeCache();
            return false;
        }
        _sequence = newSequence;
        _lines = lines;
        _index = -1;
        Entity.Active = true;
        if (player == null && autoFindPlayer)
            player = Scene.FirstTagged(playerTag)?.Transform;
        IsActive = true;
        onDialogueStart.Raise();
        if (IsActive)
            ShowNext();
        return IsActive;
    }

    /// <summary>The line stays until somebody ends the talk or shows the next one.</summary>
    public void StopAutoAdvance()
    {
        Stop(_waits);
        _waits = null;
    }

    private void ShowNext()
    {
        StopAutoAdvance();
        StopVoices();
        _index++;
        if (_index >= _lines.Count)
        {
            Finish(true);
            return;
        }
        var line = _lines[_index];
        var byPlayer = line.speaker == DialogueSpeaker.Player;
        ShowBubble(line, byPlayer);
        (byPlayer ? playerAudio : npcAudio).Alive()?.PlayOnce(line.voice);
        onLineShown.Raise();
        if (IsActive)
            _waits = Run(Hold(SecondsOf(line)));
    }

    private void ShowBubble(DialogueLine line, bool byPlayer)
    {
        var speaker = SpeakerOf(line.speaker).Alive() ?? Transform;
        if (speaker.Entity.GetDown<DialogueBubbleAnchor>(withInactive: true) is { } anchor)
            bubble.Show(anchor.Transform, line.text, !byPlayer, anchor.offset);
        else
            bubble.Show(speaker, line.text, !byPlayer);
        sequenceAudio.Alive()?.PlayOnce(lineSfx);
    }

    private float SecondsOf(DialogueLine line)
    {
        var seconds = line.holdSeconds > 0 ? line.holdSeconds : _sequence!.defaultBubbleHoldSeconds;
        if (seconds <= 0)
            seconds = UsualHold;
        return MathF.Max(ShortestHold, MathF.Max(seconds, line.voice?.Seconds ?? 0));
    }

    private IEnumerator<Wait> Hold(float seconds)
    {
        yield return Wait.RealSeconds(seconds);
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
        StopAutoAdvance();
        StopVoices();
        bubble.Alive()?.Hide();
        _sequence?.ClearRuntimeCache();
        Entity.Active = false;
        (completed ? onDialogueEnd : onDialogueCancelled).Raise();
    }

    private void StopVoices()
    {
        npcAudio.Alive()?.Stop();
        playerAudio.Alive()?.Stop();
    }
}
