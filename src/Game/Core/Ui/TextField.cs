namespace Duskfable.Game;

/// <summary>
/// A line that takes all letters and digits that are typed while its screen has the keys. On a screen without keys it is a button: it listens
/// from a click until Enter or a click elsewhere, and meanwhile nobody else hears what is typed.
/// </summary>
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

    private MenuKeys? _menu;
    private bool _hasKeys;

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

    protected override void Started()
    {
        _menu = GetUp<MenuKeys>();
        if (_menu is null)
            Need<Button>().Clicked.Add(() => TakeKeys(true));
    }

    protected override void Frame()
    {
        if (_hasKeys && (Input.Pressed(Keys.Enter) || Input.PointerPressed() && !Need<Button>().Hovered || MenuKeys.AnyOpen))
            TakeKeys(false);
        var listens = _menu is null ? _hasKeys : MenuKeys.Listens(_menu.Entity);
        cursor.Active = listens && (int)(Time.RealNow / BlinkSeconds) % 2 == 0;
        if (!listens)
            return;
        if (Input.Pressed(Keys.Backspace) && Text.Length > 0)
            Text = Text[..^1];
        foreach (var letter in Input.Typed)
            if (Text.Length < mostLetters && (char.IsLetterOrDigit(letter) || letter is '-' or '_'))
            {
                Text += letter;
                _menu?.Focus(says);
            }
    }

    protected override void Disabled() => TakeKeys(false);

    private void TakeKeys(bool takes)
    {
        if (_hasKeys == takes)
            return;
        _hasKeys = takes;
        Input.Allow = takes ? static key => key is Keys.Enter or Keys.Backspace : null;
    }
}
