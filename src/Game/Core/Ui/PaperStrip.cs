namespace Duskfable.Game;

/// <summary>One row of a list: a picture, two lines, how far it has come, and what can be done with it.</summary>
public class PaperStrip : Component
{
    /// <summary>By <see cref="StripState"/>.</summary>
    public Sprite[] faces = [];
    public Image face, window, picture;
    public Label title, text;

    /// <summary>How far it has come, as a bar and as numbers.</summary>
    public Image track, filled;
    public Label amount;

    /// <summary>What stands at the right: something to press until it is over, then a seal.</summary>
    public Entity action, seal;

    public void Show(StripState state)
    {
        var lit = state == StripState.Lit;
        face.Sprite = faces[(int)state];
        window.Colour = Palette.Hex(state == StripState.Done ? 0x1A1136u : 0x33215Au);
        picture.Colour = new Color(Color.White, state == StripState.Done ? 0.45f : 1);
        title.Colour = state switch { StripState.Lit => Palette.Ink, StripState.Running => Palette.Cream, _ => Palette.Disabled };
        text.Colour = amount.Colour = state switch { StripState.Lit => Palette.Dusk, StripState.Running => Palette.Mist, _ => Palette.Hex(0x6F6190) };
        track.Colour = lit ? Palette.OnLit : Palette.OnNight;
        filled.Colour = state switch { StripState.Lit => Palette.Jade, StripState.Running => Palette.Gold, _ => Palette.Hex(0x6F6190) };

        action.Active = state != StripState.Done;
        seal.Active = state == StripState.Done;
    }

    public void Progress(int now, int goal)
    {
        amount.Text = $"{now}/{goal}";
        filled.Fill = (float)now / goal;
    }
}
