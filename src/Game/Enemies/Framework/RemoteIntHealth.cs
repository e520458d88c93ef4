namespace Duskfable.Game;

/// <summary>Whole health that another component keeps.</summary>
public class RemoteIntHealth : RemoteField<int>;
