namespace Duskfable.Game;

/// <summary>An answer in a talk, and the number that picks it. The one that the keys are on lies on lit paper.</summary>
public class AnswerKey : Component
{
    public Label number, words;
    public Image paper;
    public Sprite night, lit;

    private Keys _key;
    private MenuKeys? _keys;
    private Button _button;

    public void Set(int place, string text)
    {
        (number.Text, words.Text) = (place.ToString(), text);
        _key = Keys.D0 + place;
    }

    protected override void Started()
    {
        _keys = GetUp<MenuKeys>();
        _button = Need<Button>();
    }

    protected override void Frame()
    {
        var chosen = _keys?.IsOn(_button) ?? false;
        paper.Sprite = chosen ? lit : night;
        words.Colour = chosen ? Palette.Ink : Palette.Cream;
        if (Input.Pressed(_key))
            _button.Click();
    }
}
