namespace Duskfable.Game;

/// <summary>Carries the name of the next scene through the small scene between two stages.</summary>
public partial class LevelLeader : Component
{
    private const string RelayScene = "LevelLeader";

    public static LevelLeader Instance { get => field.Alive()!; private set; }

    public string LevelToLoad = "";

    protected override void Started() => Instance = this.StaysUnless(Instance);

    public void LoadThisLevel(string lv)
    {
        LevelToLoad = lv;
        Scene.Load(RelayScene);
    }

    public void LoadNow() => Scene.Load(LevelToLoad);
}
