namespace Duskfable.Engine.Sound;

/// <summary>The game's sound as a whole.</summary>
[Shell]
public static class Audio
{
    /// <summary>The volume of everything, 0 to 1.</summary>
    public static float Volume { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public static void SetFamily(string family, float volume) => throw new NotImplementedException();
}
