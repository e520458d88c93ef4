namespace Duskfable.Game;

/// <summary>
/// On the name of an entry, or on a list of names: money was paid for it, so it goes with the player's account, also into a new game. The
/// entry is read and written by <see cref="CloudSaving"/>, or it would be gone with the device.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PaidForAttribute : Attribute;
