namespace Duskfable.Game;

/// <summary>The hero walks into an area of an arena, and the fight begins.</summary>
public class AreaTrigger : Component
{
    public bool isEnterArea, isBossArea;

    protected override void TriggerEnter(Collider other)
    {
        if (isEnterArea || other.Tag != GameTags.Player)
            return;
        if (isBossArea)
            GameManager.instance.cutScenePanel.Active = true;
        GameManager.instance.EnterArea();
        isEnterArea = true;
    }
}
