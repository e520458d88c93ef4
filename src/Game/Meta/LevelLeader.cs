namespace Duskfable.Game;

/// <summary>Carries the name of the next scene through the small scene between two stages.</summary>
public partial class LevelLeader : Component
{
    private const string RelayScene = "LevelLeader";

    public static LevelLeader Instance;

    public string LevelToLoad = "";

    protected override void Started()
    {
        if (Instance != null && Instance != this)
        {
            Entity.Destroy();
            return;
        }

        Instance = this;
        Entity.Keep();
    }

    public void LoadThisLevel(string lv)
    {
        LevelToLoad = lv;
        Scene.Load(RelayScene);
    }

    public void LoadNow() => Scene.Load(LevelToLoad);
}
