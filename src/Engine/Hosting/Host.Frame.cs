namespace Duskfable.Engine.Hosting;

/// <summary>The order of a frame.</summary>
public sealed partial class Host
{
    private FrameTimes _times;

    /// <summary>How long the last frame took.</summary>
    public FrameTimes Times => _times;

    /// <param name="begins">What the player has done since the last frame comes with this part of it.</param>
    /// <param name="ends">It is the part that is drawn.</param>
    private void RunFrame(long realTicks, bool begins = true, bool ends = true)
    {
        if (Ended)
            return;
        if (_paused)
        {
            Time.PassReal(realTicks);
            return;
        }

        if (begins)
            _times.Begin();
        Time.BeginFrame();
        RunPosted();
        Online.Frame();
        if (begins)
        {
            Input.BeginFrame();
            Touches.Update();
        }
        else
        {
            Input.GoOn();
        }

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
        if (ends)
            Display.Draw();
        _times.EndDraw();
        Routines.RunEndOfFrame();

        if (ends)
            Prefabs.OpenAhead();
        SceneWorld.RemoveDestroyed();
        SceneWorld.ChangeScene(wasSeen: ends);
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
