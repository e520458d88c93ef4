namespace Duskfable.Benchmarks;

/// <summary>How somebody fights a boss who never dodges.</summary>
internal enum BossWay
{
    /// <summary>Hangs over the boss's head and cuts.</summary>
    Above,
    /// <summary>Stands in him and cuts.</summary>
    Within,
    /// <summary>Goes up to him and hammers at him.</summary>
    Before,
    /// <summary>With his back to the far wall he strikes at whoever comes.</summary>
    AtWall,
    /// <summary>The same in the open gate.</summary>
    InDoorway,
    /// <summary>Stands where he came in, and throws.</summary>
    Still,
}
