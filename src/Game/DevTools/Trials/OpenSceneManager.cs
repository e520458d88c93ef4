namespace Duskfable.Game;

/// <summary>Leads from buttons to other scenes.</summary>
public class OpenSceneManager : Component
{
    public void OpenScene(string name) => Scene.Load(name);
}
