namespace Duskfable.Desktop;

/// <summary>The command line or the input file says something that cannot be done; the text tells the player what to write instead.</summary>
internal sealed class WrongUse(string message) : Exception(message);
