namespace Duskfable.Game;

/// <summary>The hero walks into an area of an arena, and the fight begins.</summary>
public class AreaTrigger : HeroTrigger
{
    public bool isEnterArea, isBossArea;

    protected override void Entered()
    {
        if (isEnterArea)
            return;
        if (isBossArea)
            Optional.Show(GameManager.Instance.cutScenePanel);
        GameManager.Instance.EnterArea();
        isEnterArea = true;
    }
}
