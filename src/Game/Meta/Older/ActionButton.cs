namespace Duskfable.Game.Older;

/// <summary>What can be done with a chosen thing. It lies grey while the purse is too light, and answers all the same.</summary>
public class ActionButton : Component
{
    public PaperButton paper;
    public Label word;
    public Sprite lit, litPressed, grey, greyPressed;

    public void Show(string does, bool isPayable)
    {
        Entity.Active = true;
        word.Text = does;
        word.Colour = isPayable ? Palette.Ink : Palette.Mist;
        (paper.normal, paper.pressed) = isPayable ? (lit, litPressed) : (grey, greyPressed);
    }

    public void Hide() => Entity.Active = false;
}
