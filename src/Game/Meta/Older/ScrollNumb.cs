namespace Duskfable.Game.Older;

/// <summary>Three scrolls, as many of them bright as were found.</summary>
public class ScrollNumb : Component
{
    public Image[] scrolls = [];
    public Sprite found, missing;

    public void ShowStar(int n)
    {
        for (var i = 0; i < scrolls.Length; i++)
            scrolls[i].Sprite = i < n ? found : missing;
    }
}
