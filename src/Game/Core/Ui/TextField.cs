namespace Duskfable.Game;

/// <summary>
/// A line for letters and digits. Where its screen has the keys, one just types; only while another button has the focus do A and S press that.
/// On a screen without keys it is a button: it listens from a click until Enter or a click elsewhere, and meanwhile nobody else hears what is typed.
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

    /// <summary>Every letter is for the word, as the cursor says.</summary>
    public bool Listens { get; private set; }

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
        var hasKeys = _menu is null ? _hasKeys : MenuKeys.Listens(_menu.Entity);
        if (hasKeys)
            Read();
        Listens = hasKeys && (_menu is null || _menu.IsOn(says) || !_menu.CanPress);
        cursor.Active = Listens && (int)(Time.RealNow / BlinkSeconds) % 2 == 0;
    }

    protected override void Disabled()
    {
        Listens = false;
        TakeKeys(false);
    }

    private void Read()
    {
        Input.ReadsText = true;
        if (Input.Pressed(Keys.Backspace) && Text.Length > 0)
            Text = Text[..^1];
        foreach (var letter in Input.Typed)
        {
            // By the keys: another language has other letters there.
            var pressesButton = !Listens && (Input.Held(Keys.A) || Input.Held(Keys.S));
            if (pressesButton || Text.Length == mostLetters || !char.IsLetterOrDigit(letter) && letter is not ('-' or '_'))
                continue;
            Text += letter;
            Listens = true;
            _menu?.Focus(says);
        }
    }

    private void TakeKeys(bool takes)
    {
        if (_hasKeys == takes)
            return;
        _hasKeys = takes;
        Input.Allow = takes ? static key => key is Keys.Enter or Keys.Backspace : null;
    }
}
