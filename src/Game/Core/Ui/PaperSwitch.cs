namespace Duskfable.Game;

/// <summary>Shows whether something is on, as a picture and as a word.</summary>
public class PaperSwitch : Component
{
    public Entity on, off;
    public Label word;

    public bool IsOn
    {
        get;
        set
        {
            field = value;
            on.Active = value;
            off.Active = !value;
            word.Text = value ? "On" : "Off";
        }
    }
}
