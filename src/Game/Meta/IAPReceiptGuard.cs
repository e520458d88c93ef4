namespace Duskfable.Game;

/// <summary>Remembers which purchases have been granted.</summary>
[Shell]
public static partial class IAPReceiptGuard
{
    /// <summary>Forgets the loaded list, so that the next use reads it from the save again.</summary>
    public static void ResetCache() { }
}
