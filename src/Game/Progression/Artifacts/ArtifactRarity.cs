namespace Duskfable.Game;

/// <summary>How rare an artifact is.</summary>
public enum ArtifactRarity { Purple, Gold, Red }
