namespace Duskfable.Game;

/// <summary>On the name of an entry: it tells how the player likes this device, so it stays here, whoever plays and whatever begins anew.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OfTheDeviceAttribute : Attribute;
