namespace Duskfable.Engine.Hosting;

/// <summary>The order of a frame.</summary>
public sealed partial class Host
{
    private FrameTimes _times;

    /// <summary>How long the last frame took.</summary>
    public FrameTimes Times => _times;

    private void RunFrame(long realTicks)
    {
        if (Ended)
            return;
        if (_paused)
        {
            Time.PassReal(realTicks);
            return;
        }

        _times.Begin();
        Time.BeginFrame();
        RunPosted();
        Online.Frame();
        Input.BeginFrame();
        Touches.Update();

        Time.Advance(realTicks);
        _times.EndFrame();
        while (Time.TakeStep())
            RunStep();
        _times.EndStep();

        SceneWorld.RunFrames();

        DelayedCalls.Run();
        Routines.RunFrame();
        Animators.Move();

        SceneWorld.RunLateFrames();

        Canvas.LayOutAll();
        ParticleSystem.MoveAll(Time.Delta);
        Audio.Frame();
        _times.EndFrame();
        Display.Draw();
        _times.EndDraw();
        Routines.RunEndOfFrame();

        Prefabs.OpenAhead();
        SceneWorld.RemoveDestroyed();
        SceneWorld.ChangeScene();
        if (_quitting)
            Quit();
        _times.EndFrame();
    }

    private static void RunStep()
    {
        SceneWorld.RunSteps();
        BodyWorld.Solve();
        SceneWorld.StartPending();
        BodyWorld.Deliver();
        Routines.RunStep();
    }

    private void RunPosted()
    {
        // What an action posts waits for the next frame.
        for (var count = _posted.Count; count > 0 && _posted.TryDequeue(out Action? action); count--)
        {
            try
            {
                action();
            }
            catch (Exception e)
            {
                Log.Fault(e, null);
            }
        }
    }
}
