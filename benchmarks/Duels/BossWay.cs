namespace Duskfable.Benchmarks;

/// <summary>How somebody fights a boss who isn't the pilot. All but the first never dodge.</summary>
internal enum BossWay
{
    /// <summary>Has learnt what the boss can do, but sees and decides no faster than people do.</summary>
    Learnt,
    /// <summary>Hangs over the boss's head and cuts.</summary>
    Above,
    /// <summary>Goes up to him and hammers at him.</summary>
    Before,
    /// <summary>With his back to the far wall he strikes at whoever comes.</summary>
    AtWall,
    /// <summary>The same in the open gate.</summary>
    InDoorway,
    /// <summary>Stands where he came in, and throws.</summary>
    Still,
}
