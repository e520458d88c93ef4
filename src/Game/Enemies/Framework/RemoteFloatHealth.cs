namespace Duskfable.Game;

/// <summary>Broken health that another component keeps.</summary>
public class RemoteFloatHealth : RemoteField<float>;
