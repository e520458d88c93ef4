namespace Duskfable.Game;

/// <summary>The price on a chest's button: keys when there are any, gems otherwise.</summary>
public class ChestPrice : Component
{
    public Entity keys, gems;
    public Label keyText;

    public void Show(int owned, int needed)
    {
        keys.Active = owned >= needed;
        gems.Active = !keys.Active;
        keyText.Text = $"{owned}/{needed}";
    }
}
