namespace Duskfable.Game;

/// <summary>Leads from one scene of trials to another: buttons call it with a name.</summary>
public class OpenSceneManager : Component
{
    public void OpenScene(string name) => Scene.Load(name);
}
