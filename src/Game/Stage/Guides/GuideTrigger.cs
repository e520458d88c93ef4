namespace Duskfable.Game;

/// <summary>Stops the game at a place and explains something, once.</summary>
public class GuideTrigger : HeroTrigger
{
    /// <summary>The preference that remembers it.</summary>
    public string G = "guide";
    public Entity[] ShowObj = [], HideObj = [];
    /// <summary>Hidden while it explains, and what it explains.</summary>
    public Entity? pauseButton, mainBtn;
    /// <summary>Real seconds before the player may go on.</summary>
    public float timeFreeze = 1;
    internal bool action, imdone, canresume;
    internal float timeToResume;

    protected override void Started()
    {
        action = imdone = canresume = false;
        if (!Preferences.Has(G))
            Remember(0);
        else if (Preferences.GetInt(G) == 1)
        {
            action = imdone = true;
            Optional.Show(mainBtn);
        }
    }

    protected override void Frame()
    {
        if (action && !imdone && Time.RealNow > timeToResume)
            canresume = true;
    }

    protected override void Entered()
    {
        if (action)
            return;
        Optional.Show(ShowObj);
        Optional.Show(mainBtn);
        Optional.Hide(pauseButton);
        action = true;
        StageTime.Hold(this);
        timeToResume = Time.RealNow + timeFreeze;
    }

    public void Resume()
    {
        if (!canresume || imdone)
            return;
        Optional.Hide(HideObj);
        Optional.Show(pauseButton);
        imdone = true;
        StageTime.Release(this);
        Remember(1);
    }

    private void Remember(int value)
    {
        Preferences.SetInt(G, value);
        Preferences.FlushLater();
    }
}
