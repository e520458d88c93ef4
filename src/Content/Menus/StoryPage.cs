namespace Duskfable.Content;

/// <summary>A page of a story: its picture, and the words below.</summary>
/// <param name="Music">The track from this page on; "" is silence, none plays on.</param>
internal sealed record StoryPage(Entity Picture, string Words, string? Music = null);
