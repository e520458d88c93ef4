namespace Duskfable.Game;

/// <summary>A talk that stands further down in its file; <see cref="QuestFile.Link"/> puts it in.</summary>
public sealed class SequenceByName() : ByName<DialogueSequence>(name => new DialogueSequence { name = name }, sequence => sequence.name);
