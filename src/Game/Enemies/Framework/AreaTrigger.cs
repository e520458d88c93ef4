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
            GameManager.instance.cutScenePanel.Active = true;
        GameManager.instance.EnterArea();
        isEnterArea = true;
    }
}
