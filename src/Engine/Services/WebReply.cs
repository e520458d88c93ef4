namespace Duskfable.Engine.Services;

/// <summary>What a page answered.</summary>
public sealed record WebReply(int Status, string Text, IReadOnlyDictionary<string, string> Headers);
