namespace Duskfable.Game;

/// <summary>Stops the clock until somebody says that it may go on.</summary>
public class TriggerPause : HeroTrigger
{
    public float delay;
    /// <summary>Keeps the clock running after all.</summary>
    public bool deactive;
    /// <summary>The way on, shown while the clock stands still.</summary>
    public Entity? panel;

    protected override void Entered()
    {
        SwitchOff();
        if (delay == 0)
            PauseGame();
        else
            CallLater(nameof(PauseGame), delay);
    }

    public void PauseGame()
    {
        if (deactive)
            return;
        StageTime.Hold(this);
        Optional.Show(panel);
    }

    public void UnPauseGame()
    {
        StageTime.Release(this);
        deactive = true;
        Optional.Hide(panel);
    }
}
