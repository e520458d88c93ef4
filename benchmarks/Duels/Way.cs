namespace Duskfable.Benchmarks;

/// <summary>How one can meet an enemy.</summary>
internal enum Way
{
    /// <summary>Stands where he is, and slashes at whoever comes: what a beginner does.</summary>
    Stand,
    /// <summary>Throws, and runs from whoever comes near.</summary>
    KeepAway,
    /// <summary>Throws, and jumps over what comes.</summary>
    Jump,
    /// <summary>Runs up to him and cuts without a pause.</summary>
    CloseIn,
    /// <summary>Steps back before the blow, and cuts after the miss.</summary>
    AfterMiss,
    /// <summary>Past him before the blow, by a dash or over his head, and into his back.</summary>
    Behind,
}
