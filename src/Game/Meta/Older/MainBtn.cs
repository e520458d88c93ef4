namespace Duskfable.Game.Older;

/// <summary>Leads to one page of several.</summary>
public class MainBtn : Component
{
    public Entity ShowItem;
    public Entity?[] HireItems = [];

    public void HireAndShow()
    {
        ShowAndHide.Switch(HireItems, false);
        ShowItem.Active = true;
    }
}
