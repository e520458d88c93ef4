/*
 * Keeps a card screen supplied with random hands from a pool. Started subscribes to the screen and
 * deals; a reroll request fills in a new hand before the screen rerolls, and a selection starts a
 * timed wait that ends in the next deal. The last hand stays in _current, so that the index the
 * screen reports can be turned back into a card.
 */
namespace Duskfable.Game;

/// <summary>Deals sample cards without end: the card screen alone, to look at.</summary>
public class TarvoDemo : Component
{
    public CardSelectScreen screen;
    public CardInfo[] pool = [];
    public float redealDelay = 0.5f, restartDelay = 1.5f;

    private readonly List<CardInfo> _bag = [];
    private CardInfo[] _current = [];

    protected override void Started()
    {
        screen.CardSelected += OnCardSelected;
        screen.RerollRequested += OnRerollRequested;
        Deal();
    }

    protected override void Destroyed()
    {
        if (screen == null)
            return;
        screen.CardSelected -= OnCardSelected;
        screen.RerollRequested -= OnRerollRequested;
    }

    public void Deal()
    {
        BufferRandomHand();
        screen.Show();
    }

    public void BufferRandomHand()
    {
        _current = PickRandom(screen.CardCount);
        for (var i = 0; i < _current.Length; i++)
            screen.SetInfo(i, _current[i]);
    }

    /// <summary>No card twice, unless there are fewer cards than places.</summary>
    public CardInfo[] PickRandom(int count)
    {
        var hand = new CardInfo[count];
        _bag.Clear();
        for (var i = 0; i < count; i++)
        {
            // Refilled when it runs out: with 3 cards and 5 places, the first three draws empty
            // the bag and the other two come from a fresh one. The pool must hold a card if count
            // is above zero.
            if (_bag.Count == 0)
                _bag.AddRange(pool);
            var drawn = Rng.Int(0, _bag.Count);
            hand[i] = _bag[drawn];
            _bag.RemoveAt(drawn);
        }
        return hand;
    }

    public void OnRerollRequested()
    {
        BufferRandomHand();
        screen.Reroll();
    }

    public void OnCardSelected(int index)
    {
        Log.Info($"[TarvoDemo] Selected: {_current[index].title}");
        Run(DealAgain(complete: !screen.BossLevel || screen.PickedSkills.Count >= screen.BossSkillSlots));
    }

    private IEnumerator<Wait> DealAgain(bool complete)
    {
        yield return Wait.RealSeconds(complete ? restartDelay : redealDelay);
        if (complete)
            screen.ClearPickedSkills();
        Deal();
    }
}
