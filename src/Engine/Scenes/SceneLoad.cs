namespace Duskfable.Engine.Scenes;

/// <summary>A scene on its way: progress goes from 0 to 0.9, then the scene changes.</summary>
[Shell]
public sealed class SceneLoad
{
    public float Progress => throw new NotImplementedException();
    public bool Done => throw new NotImplementedException();
    /// <summary>Off, the load waits at 0.9 until it is switched on.</summary>
    public bool MayEnter { get; set; } = true;
}
