namespace Duskfable.Engine.Hosting;

/// <summary>The scene's part of a game and of a frame.</summary>
public sealed partial class Host
{
    partial void StartScene(string name)
    {
        if (name.Length > 0) SceneWorld.Start(name);
    }

    partial void TellPaused(bool paused) => SceneWorld.Pause(paused);
    partial void EndScene() => SceneWorld.Quit();

    partial void RunFrames() => SceneWorld.RunFrames();
    partial void RunLateFrames() => SceneWorld.RunLateFrames();
    partial void RemoveDestroyed() => SceneWorld.RemoveDestroyed();
    partial void ChangeScene() => SceneWorld.ChangeScene();

    partial void RunPhysicsSteps() => SceneWorld.RunSteps();
}
