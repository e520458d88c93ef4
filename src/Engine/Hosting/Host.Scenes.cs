namespace Duskfable.Engine.Hosting;

/// <summary>The scene's part of a game and of a frame.</summary>
public sealed partial class Host
{
    /// <summary>How many there are in the scene, switched off ones included.</summary>
    public int EntityCount
    {
        get
        {
            var count = 0;
            foreach (var root in SceneWorld.Roots)
                Count(root);
            return count;

            void Count(Entity entity)
            {
                count++;
                foreach (var child in entity.Children)
                    Count(child);
            }
        }
    }

    /// <summary>How many bodies take part in physics.</summary>
    public int BodyCount => BodyWorld.Moving.Count;

    partial void StartScene(string name)
    {
        if (name.Length > 0)
            SceneWorld.Start(name);
    }

    partial void TellPaused(bool paused) => SceneWorld.Pause(paused);
    partial void TellQuitting() => SceneWorld.TellQuitting();
    partial void EndScene() => SceneWorld.End();

    partial void RunFrames() => SceneWorld.RunFrames();
    partial void RunLateFrames() => SceneWorld.RunLateFrames();
    partial void RemoveDestroyed() => SceneWorld.RemoveDestroyed();
    partial void ChangeScene() => SceneWorld.ChangeScene();

    partial void RunPhysicsSteps() => SceneWorld.RunSteps();
}
