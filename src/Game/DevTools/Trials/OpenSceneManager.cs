namespace Duskfable.Game;

/// <summary>For buttons that lead to other scenes.</summary>
public class OpenSceneManager : Component
{
    public void OpenScene(string name) => Scene.Load(name);
}
