namespace Duskfable.Engine.Services;

/// <summary>The outside services that the game talks to. As shipped each one is a stand-in on this device.</summary>
[Shell]
public static partial class Online;
