namespace Duskfable.Engine.Hosting;

/// <summary>The order of a frame.</summary>
public sealed partial class Host
{
    private void RunFrame(long realTicks)
    {
        if (Ended) return;
        if (_paused)
        {
            Time.PassReal(realTicks);
            return;
        }

        Time.BeginFrame();
        RunPosted();
        Online.Frame();
        Input.BeginFrame();
        RaiseWidgetEvents();

        Time.Advance(realTicks);
        while (Time.TakeStep()) RunStep();

        RunFrames();

        DelayedCalls.Run();
        Routines.RunFrame();
        MoveAnimators();

        RunLateFrames();

        MoveCamera();
        LayOutWidgets();
        MoveParticles();
        Audio.Frame();
        Draw();
        Routines.RunEndOfFrame();

        RemoveDestroyed();
        ChangeScene();
        if (_quitting) Quit();
    }

    private void RunStep()
    {
        RunPhysicsSteps();
        StepWorld();
        DeliverContacts();
        Routines.RunStep();
    }

    private void RunPosted()
    {
        // What an action posts waits for the next frame.
        for (int count = _posted.Count; count > 0 && _posted.TryDequeue(out Action? action); count--)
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
