namespace Duskfable.Game;

/// <summary>Stands in the scene between two stages and goes on to the wanted one.</summary>
public class LoadNow : Component
{
    protected override void Started() => Load();

    public void Load() => LevelLeader.Instance.LoadNow();
}
