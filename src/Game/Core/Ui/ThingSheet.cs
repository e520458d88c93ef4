namespace Duskfable.Game;

/// <summary>The upper half of a lit sheet that is about one thing: its picture, how rare it is, its name and a dry sentence.</summary>
public class ThingSheet : Component
{
    /// <summary>By <see cref="ITEM_RARITY"/>.</summary>
    public Sprite[] roses = [], tags = [];
    public Image rose, picture, tag;
    public Label rarity, title, text;

    /// <param name="word">How the rarity is called.</param>
    public void Show(ITEM_RARITY rare, string word, Sprite? icon, string name, string sentence)
    {
        rose.Sprite = roses[(int)rare];
        tag.Sprite = tags[(int)rare];
        picture.Sprite = icon;
        rarity.Text = word.ToUpperInvariant();
        (title.Text, text.Text) = (name, sentence);
    }
}
