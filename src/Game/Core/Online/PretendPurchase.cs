namespace Duskfable.Game;

/// <summary>The sheet of the pretend store: it asks before every purchase, and says that no money is taken.</summary>
public class PretendPurchase : Component
{
    public PaperPanel panel;
    public Label title;
    /// <summary>What products are called, by their ids.</summary>
    public Dictionary<string, string> names = [];

    private Action<bool>? _answer;

    protected override void Created()
    {
        if (Online.Store is LocalStore store)
            store.Asks = Ask;
    }

    /// <summary>Who leaves the menu meanwhile has not bought it.</summary>
    protected override void Destroyed()
    {
        if (Online.Store is LocalStore store && store.Asks == Ask)
            store.Asks = null;
        Answer(false);
    }

    public void Accept() => Close(agreed: true);
    public void Decline() => Close(agreed: false);

    private void Ask(string product, Action<bool> answer)
    {
        Answer(false);
        _answer = answer;
        title.Text = names.GetValueOrDefault(product, "This") + "?";
        panel.Open();
    }

    private void Close(bool agreed)
    {
        panel.Close();
        Answer(agreed);
    }

    private void Answer(bool agreed)
    {
        var answer = _answer;
        _answer = null;
        answer?.Invoke(agreed);
    }
}
