namespace Duskfable.Game;

/// <summary>A line that takes all letters and digits that are typed while its screen has the keys.</summary>
public class TextField : Component
{
    private const float BlinkSeconds = 0.5f;

    public Label label;
    /// <summary>Stands behind the last letter, and blinks.</summary>
    public Entity cursor;
    /// <summary>What it says while it is empty.</summary>
    public Entity hint;
    /// <summary>Enter presses it, once something is typed.</summary>
    public Button? says;
    public int mostLetters = 24;

    private MenuKeys _menu;

    public string Text
    {
        get;
        set
        {
            field = value;
            label.Text = value;
            hint.Active = value.Length == 0;
        }
    } = "";

    protected override void Started() => _menu = GetUp<MenuKeys>() ?? throw new InvalidOperationException($"{Name} stands on no screen with keys.");

    protected override void Frame()
    {
        cursor.Active = (int)(Time.RealNow / BlinkSeconds) % 2 == 0;
        if (!MenuKeys.Listens(_menu.Entity))
            return;
        if (Input.Pressed(Keys.Backspace) && Text.Length > 0)
            Text = Text[..^1];
        foreach (var letter in Input.Typed)
            if (Text.Length < mostLetters && (char.IsLetterOrDigit(letter) || letter is '-' or '_'))
            {
                Text += letter;
                _menu.Focus(says);
            }
    }
}
