namespace Duskfable.Game;

/// <summary>What people say.</summary>
public sealed partial class QuestCheck
{
    // So many letters fit on the sheet, into a bubble, on the paper of a question and on the strip of an answer.
    private const int LongestLine = 190;
    private const int LongestBubble = 90;
    private const int LongestQuestion = 70;
    private const int LongestAnswer = 44;
    /// <summary>Nobody has to read more letters in a second: a bubble goes by itself.</summary>
    private const int ReadingPace = 14;

    private void CheckSequences(QuestFile file)
    {
        var spoken = file.Quests.SelectMany(quest => quest.AllDialogues).Select(dialogue => dialogue.sequence)
            .Concat(file.sequences.SelectMany(sequence => sequence.choices).Select(choice => choice.nextSequence)).ToHashSet();
        foreach (var sequence in file.sequences)
        {
            Expect(_sequences.TryAdd(sequence.name, _file), $"the sequence \"{sequence.name}\" stands in {_sequences[sequence.name]}, too. Rename one.");
            Expect(spoken.Contains(sequence), $"nobody says \"{sequence.name}\". Name it where it belongs, or remove it.");
            CheckLines(sequence);
            CheckAnswers(sequence);
        }
    }

    private void CheckLines(DialogueSequence sequence)
    {
        var sets = sequence.randomSets.Count > 0 ? sequence.randomSets.ConvertAll(set => set.lines) : [sequence.lines];
        Expect(sets.TrueForAll(lines => lines.Count > 0), $"\"{sequence.name}\" says nothing. Give it lines.");
        var longest = sequence.renderMode == DialogueRenderMode.CanvasUI ? LongestLine : LongestBubble;
        foreach (var line in sets.SelectMany(lines => lines))
        {
            Expect(!string.IsNullOrWhiteSpace(line.text), $"a line of \"{sequence.name}\" is empty. Remove it.");
            Expect(line.text.Length <= longest, $"\"{line.text}\" does not fit. Make two lines of it, of {longest} letters at most.");
            var seconds = line.holdSeconds > 0 ? line.holdSeconds : sequence.defaultBubbleHoldSeconds;
            Expect(sequence.renderMode == DialogueRenderMode.CanvasUI || line.text.Length <= seconds * ReadingPace,
                $"\"{line.text}\" goes before everybody has read it. Let \"{sequence.name}\" hold it longer than {seconds} s.");
            var hasFace = line.speaker switch
            {
                DialogueSpeaker.Extra1 => sequence.spriteExtra1 is not null,
                DialogueSpeaker.Extra2 => sequence.spriteExtra2 is not null,
                _ => true,
            };
            Expect(hasFace || sequence.renderMode == DialogueRenderMode.BubbleWorld,
                $"{line.speaker} speaks in \"{sequence.name}\" without a face. Give it a sprite{line.speaker}.");
        }
    }

    private void CheckAnswers(DialogueSequence sequence)
    {
        Expect(sequence.choices.Count == 0 || sequence.renderMode == DialogueRenderMode.CanvasUI,
            $"nobody can answer in a bubble. Give \"{sequence.name}\" the renderMode CanvasUI, or remove its choices.");
        Expect(sequence.choices.Count == 0 || sequence.choiceQuestion.Length is > 0 and <= LongestQuestion,
            $"the answers of \"{sequence.name}\" stand alone. Say in its choiceQuestion what is asked, in {LongestQuestion} letters at most.");
        foreach (var choice in sequence.choices)
        {
            Expect(choice.text.Length is > 0 and <= LongestAnswer, $"the answer \"{choice.text}\" does not fit. It may have {LongestAnswer} letters.");
            Expect(choice.nextSequence is not { choices.Count: > 0 },
                $"the choices of \"{choice.nextSequence?.name}\" are never shown, since one has answered already. Remove them.");
        }
    }
}
