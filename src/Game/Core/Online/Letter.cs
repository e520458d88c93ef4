namespace Duskfable.Game;

/// <summary>A letter in the list of the <see cref="LetterBox"/>. The open one lies on lit paper.</summary>
public class Letter : Component
{
    public LetterBox box;
    public Label title;
    public Image paper, sign;
    public Sprite night, lit, nightSign, litSign;
    /// <summary>Something in it waits for him.</summary>
    public Entity mark;

    private string _mail = "";

    public void Show(MailData mail, bool isOpen)
    {
        _mail = mail.Id;
        title.Text = mail.Title;
        title.Colour = isOpen ? Palette.Ink : Palette.Cream;
        paper.Sprite = isOpen ? lit : night;
        sign.Sprite = isOpen ? litSign : nightSign;
        mark.Active = InGameMailManager.Instance!.IsWorthALook(mail);
    }

    public void Open() => box.Open(_mail);
}
