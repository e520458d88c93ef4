namespace Duskfable.Game.Older;

/// <summary>An answer to the question for a rating. After each one the game ends.</summary>
public abstract class RateAnswer : Component
{
    protected abstract string Word { get; }

    public virtual void Answer()
    {
        Log.Info(Word + ",quit");
        App.Quit();
    }

    /// <summary>He is not asked again.</summary>
    protected static void Remember()
    {
        Preferences.SetInt(Quit.Rated, 1);
        Preferences.Flush();
    }
}
