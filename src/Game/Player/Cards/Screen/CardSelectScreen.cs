namespace Duskfable.Game;

/// <summary>
/// Lays out a hand of cards, lets the player take one and reports its place. It knows no rules: who deals says what the cards are, applies
/// them and stops the game. All of it runs in real time.
/// </summary>
public partial class CardSelectScreen : Component
{
    public Canvas canvas;
    /// <summary>All that is seen. Active, the screen is open.</summary>
    public Entity content;
    public Group contentGroup;
    public Group? titleGroup;
    public CardView[] cards = [];
    public Button? rerollButton;
    public TarvoAudio? sfx;
    public PickedSkillsColumn? pickedColumn;

    [SceneField] private bool bossLevel;
    [SceneField] private int bossSkillSlots = 5;

    public float enterStagger = 0.05f, delayBeforeFlip = 0.05f, flipStagger = 0.07f, rerollStagger = 0.06f;
    public float hideDuration = 0.15f, hideDelayAfterPick = 0.35f;
    /// <summary>Closes by itself after the last pick.</summary>
    public bool autoHide = true;

    public EventList<int> onCardSelected = new();
    public EventList onRerollRequested = new(), onHidden = new();

    private readonly List<CardInfo> _picked = [];
    private CardInfo[] _buffer = [];
    private bool[] _buffered = [];
    private bool _selectionMade;

    public event Action<int>? CardSelected;
    public event Action? RerollRequested, Hidden;

    /// <summary>While something moves, clicks count for nothing.</summary>
    public bool IsBusy { get; private set; }
    public bool IsVisible => content.Active;
    public int CardCount => cards.Length;

    public int SortingOrder
    {
        get => canvas.Order;
        set => canvas.Order = value;
    }

    /// <summary>Several picks in a row, gathered in a column.</summary>
    public bool BossLevel
    {
        get => bossLevel;
        set
        {
            bossLevel = value;
            RefreshColumn();
        }
    }

    public int BossSkillSlots
    {
        get => bossSkillSlots;
        set
        {
            bossSkillSlots = Math.Max(1, value);
            RefreshColumn();
        }
    }

    public IReadOnlyList<CardInfo> PickedSkills => _picked;

    protected override void Created()
    {
        _buffer = new CardInfo[cards.Length];
        _buffered = new bool[cards.Length];
        foreach (var card in cards)
        {
            card.Clicked += OnCardClicked;
            card.Sfx = sfx;
        }
        rerollButton?.Clicked.Add(OnRerollPressed);
    }

    // ---- what the cards are ----

    public void SetInfo(int index, string title, Sprite? icon, string description, CardRarity rarity) =>
        SetInfo(index, new CardInfo(title, icon, description, rarity));

    /// <summary>The face that the card will show when it turns next.</summary>
    public void SetInfo(int index, CardInfo info)
    {
        if (index < 0 || index >= cards.Length)
            throw new ArgumentOutOfRangeException(nameof(index), $"Card index must be 0..{cards.Length - 1}.");
        _buffer[index] = info;
        _buffered[index] = true;
    }

    private CardInfo TakeInfo(int index)
    {
        _buffered[index] = false;
        return _buffer[index];
    }

    private void SetAll(IReadOnlyList<CardInfo> infos)
    {
        for (var i = 0; i < cards.Length; i++)
            SetInfo(i, infos[i]);
    }

    private void CheckCount(IReadOnlyList<CardInfo>? infos)
    {
        if (infos?.Count != cards.Length)
            throw new ArgumentException($"CardSelectScreen needs exactly {cards.Length} cards, got {infos?.Count ?? 0}.");
    }

    private bool HasAll(string operation)
    {
        var missing = Array.IndexOf(_buffered, false);
        if (missing < 0)
            return true;
        Log.Error($"[Tarvo] {operation}: no data buffered for card {missing}. Call SetInfo({missing}, ...) first.", this);
        return false;
    }

    // ---- open, turn, close ----

    public void Show(IReadOnlyList<CardInfo> infos)
    {
        CheckCount(infos);
        SetAll(infos);
        Show();
    }

    /// <summary>Deals the cards in; an open screen begins again.</summary>
    public void Show()
    {
        if (!HasAll(nameof(Show)))
            return;
        StopAll();
        content.Active = true;
        contentGroup.Alpha = 1;
        _selectionMade = false;
        RefreshColumn();
        Run(DealIn());
    }

    public bool Reroll(IReadOnlyList<CardInfo> infos)
    {
        CheckCount(infos);
        if (IsBusy || !IsVisible)
            return false;
        SetAll(infos);
        return Reroll();
    }

    /// <summary>Spins the cards to new faces. False when this is not the moment.</summary>
    public bool Reroll()
    {
        if (IsBusy || !IsVisible || !HasAll(nameof(Reroll)))
            return false;
        Run(SpinAll());
        return true;
    }

    public void Hide(Action? onHidden = null)
    {
        if (!IsVisible)
        {
            onHidden?.Invoke();
            return;
        }
        StopAll();
        this.Play(FadeAway(onHidden));
    }

    /// <summary>At once: nothing moves, and nobody is told.</summary>
    public void SetVisible(bool visible)
    {
        content.Active = visible;
        // It may have faded away before.
        contentGroup.Alpha = 1;
    }

    public void ClearPickedSkills()
    {
        _picked.Clear();
        RefreshColumn();
    }

    private void RefreshColumn()
    {
        if (pickedColumn is null)
            return;
        pickedColumn.Entity.Active = bossLevel;
        if (!bossLevel)
            return;
        pickedColumn.Build(bossSkillSlots);
        for (var i = 0; i < bossSkillSlots; i++)
        {
            if (i < _picked.Count)
                pickedColumn.SetFilled(i, _picked[i]);
            else
                pickedColumn.SetEmpty(i);
        }
    }
}
