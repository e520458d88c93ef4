namespace Duskfable.Game;

/// <summary>One of several words; two buttons go to the next one and back.</summary>
public class Chooser : Component
{
    public Label word;
    public EventList<int> Changed = new();

    private string[] _options = [];

    public int Value { get; private set; }

    /// <summary>Begins at the first one, without telling anybody.</summary>
    public void Offer(params string[] options)
    {
        _options = options;
        Show(0);
    }

    public void Next() => Choose(Value + 1);
    public void Back() => Choose(Value - 1);

    private void Choose(int value)
    {
        if (_options.Length == 0)
            return;
        Show((value + _options.Length) % _options.Length);
        Changed.Raise(Value);
    }

    private void Show(int value)
    {
        Value = value;
        word.Text = value < _options.Length ? _options[value] : "";
    }
}
