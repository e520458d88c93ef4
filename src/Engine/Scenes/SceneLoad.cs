namespace Duskfable.Engine.Scenes;

/// <summary>A scene on its way: progress goes from 0 to 0.9, then the scene changes.</summary>
public sealed class SceneLoad
{
    private const float Ready = 0.9f;
    private const float ProgressAFrame = 0.3f;

    internal SceneLoad(string scene) => Scene = scene;

    internal string Scene { get; }
    public float Progress { get; private set; }
    public bool Done { get; private set; }
    /// <summary>Off, the load waits at 0.9 until it is switched on.</summary>
    public bool MayEnter { get; set; } = true;

    /// <summary>One frame further; true when the scene is to change now.</summary>
    internal bool Advance()
    {
        if (Progress < Ready)
        {
            Progress = Math.Min(Progress + ProgressAFrame, Ready);
            return false;
        }
        return MayEnter;
    }

    internal void Finish() => Done = true;
}
