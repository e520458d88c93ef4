namespace Duskfable.Game;

/// <summary>
/// Lets the keyboard use the buttons below: arrows and Tab move the focus, Enter and the space bar press, Escape leaves. Of several
/// open menus the last opened one listens. As long as the keys are used, the button that it names has the focus from the start, and
/// brackets show it; while there is nothing to press there, the way out has it. A menu that names none begins with its first button that
/// takes no thought. Where all take thought, the first press only marks one, and the next one presses it.
/// After a click of the mouse nothing is marked, and Enter presses the same button.
/// Whoever keeps pressing the keys of play when everything was taken doesn't leave by them. And nobody who presses twice pays, decides or leaves
/// by the second press: what it would do must have lain there for a moment.
/// </summary>
public class MenuKeys : Component
{
    /// <summary>So much of its way a slider goes at each press.</summary>
    private const float SliderStep = 0.1f;
    /// <summary>An arrow moves a list as far as so many turns of the wheel.</summary>
    private const float TurnsOfAnArrow = 2;
    /// <summary>What lies further aside than so many times its way ahead isn't on this side, neither in a menu nor around it.</summary>
    private const float MostAside = 2, MostAsideAround = 0.5f;
    /// <summary>So many times further than it is seems what isn't in the same part.</summary>
    private const float FarAround = 1.5f;
    /// <summary>Whoever hammers the keys of play when a board opens means the fight: they must rest for so many seconds before they press.</summary>
    public const float SecondsToRest = 0.35f;
    /// <summary>Sheets may open by themselves. So long he must rest after the last one, or he would go on to a button that he never chose.</summary>
    private const float SecondsAfterSheet = 1;
    /// <summary>Until a board that takes thought hears any key.</summary>
    private const float SecondsToThink = 0.65f;
    /// <summary>In place of the name of the first button, where something is decided: all answers take thought.</summary>
    public const string MarkFirst = "-";

    /// <summary>Arrows, too: they aren't heard while he should think, so Enter right after one would take what he has just left.</summary>
    private static readonly Keys[] HurriedKeys = [Keys.Enter, Keys.Space, Keys.A, Keys.S, Keys.Left, Keys.Right, Keys.Up, Keys.Down, Keys.Tab];

    private static readonly List<MenuKeys> Open = [];
    private static readonly List<Button> Found = [];
    private static (int Frame, MenuKeys? Menu) _listener;

    /// <summary>Stand around the button that has the focus.</summary>
    public RectTransform brackets;
    /// <summary>The name of the button that Escape presses; empty for none.</summary>
    public string escape = "";
    /// <summary>The name of the button that has the focus at the start; empty for the first one that takes no thought.</summary>
    public string first = "";
    /// <summary>Goes before that name: a road of levels opens further on.</summary>
    public Button? firstButton;
    /// <summary>It opens while the hands are on the keys of play, so jump and strike press its buttons too.</summary>
    public bool inPlay;
    /// <summary>
    /// Its answers are paid for or decide something: no key is heard at first, nor while he hammers, and no arrow leads to what he can't pay.
    /// </summary>
    public bool takesThought;
    /// <summary>Others whose buttons can be reached from here, such as the tabs below a page.</summary>
    public Entity[] around = [];

    private Button? _focus;
    /// <summary>The way out has the focus only until there is something to press.</summary>
    private bool _standsIn;
    /// <summary>What had the focus is gone, and no arrow has led it anywhere since.</summary>
    private bool _fell;
    /// <summary>The player has led the focus to where it is, or has pressed there.</summary>
    private bool _isChosen;
    /// <summary>A sheet has lain over it since the player chose anything here.</summary>
    private bool _wasCovered;
    /// <summary>The keys of play aren't heard, and after a sheet of the menu no other one either.</summary>
    private TimeToLook _rests;
    /// <summary>A board that takes thought is to be read, and hears no key.</summary>
    private TimeToLook _thinks;
    /// <summary>No key presses yet what mustn't be pressed by accident.</summary>
    private TimeToLook _looks;

    static MenuKeys() => App.OnStart(() => _listener = default);

    /// <summary>Also in the frame in which the last one closes: the key that has closed it means nothing else.</summary>
    public static bool AnyOpen => Open.Count > 0 || Listener is not null;

    /// <summary>True for the menu that has the keys.</summary>
    public static bool Listens(Entity menu) => Listener.Alive()?.Entity == menu;

    /// <summary>The last opened one at the frame's first question, so that one press never closes two menus.</summary>
    private static MenuKeys? Listener
    {
        get
        {
            if (_listener.Frame != Time.FrameIndex)
                _listener = (Time.FrameIndex, Open.LastOrDefault());
            return _listener.Menu;
        }
    }

    public bool IsOn(Button? button) => _focus == button;

    public bool Thinks => _thinks.Runs;

    /// <summary>Something new lies there to be read.</summary>
    public void Think()
    {
        _thinks.Begin(takesThought ? SecondsToThink : 0);
        _looks.Begin();
    }

    /// <summary>What there is to read was still on its way, and can be read only now.</summary>
    public void ThinkOn() => _thinks.Prolong();

    /// <summary>Whether something with the focus can be pressed. A slider only moves.</summary>
    public bool CanPress => _focus.Alive() is { } button && button.GetDown<Slider>() is null;

    /// <summary>What the keys have pressed is done, and they go on to the next. A click of the mouse marks nothing.</summary>
    public void GoOn(Button done, Button next)
    {
        if (IsOn(done))
            Focus(next);
    }

    protected override void Enabled()
    {
        Open.Add(this);
        Think();
        _wasCovered = _fell = false;
        _rests.Begin(SecondsToRest);
        Mark(null);
    }

    protected override void Disabled() => Open.Remove(this);

    protected override void Frame()
    {
        if (!IsReady())
        {
            brackets.Entity.Active = false;
            return;
        }
        var isGone = _focus is not null && _focus.Alive() is not { Answers: true };
        _fell |= isGone;
        if (Input.PointerPressed() || isGone)
            Focus(null);

        if (Input.Pressed(Keys.Left))
            Move(-Vector2.UnitX);
        else if (Input.Pressed(Keys.Right))
            Move(Vector2.UnitX);
        else if (Input.Pressed(Keys.Up))
            Move(Vector2.UnitY);
        else if (Input.Pressed(Keys.Down))
            Move(-Vector2.UnitY);
        else if (Input.Pressed(Keys.Tab))
            MoveOn();
        else if (Input.Pressed(Keys.Escape))
            Leave();
        else if (IsPressed())
            PressOrMark();
        else if ((_focus is null || _standsIn) && Input.ByKeys && First() is { } button && button != _focus)
        {
            Mark(button);
            _isChosen = false;
            _standsIn = first.Length > 0 && button.Name == escape;
        }

        if (_focus is null)
            return;
        // They show that it can be pressed.
        brackets.Entity.Active = IsSeen(_focus) && (!IsAfterSheet || IsRested);
        Surround(_focus.Rect);
    }

    /// <summary>It lies in front, and he has had the time to read it.</summary>
    private bool IsReady()
    {
        if (Listener != this)
        {
            Think();
            if (!_isChosen)
            {
                _wasCovered = true;
                _rests.Begin(SecondsAfterSheet);
            }
            return false;
        }
        if (!Thinks)
            return true;
        if (takesThought && (Array.Exists(HurriedKeys, Input.Pressed) || Input.PointerPressed()))
            // Nobody answers so soon: his hands still fight, and may do it calmly.
            _thinks.Prolong(_rests.Runs ? SecondsToThink : TimeToLook.QuickPress);
        return false;
    }

    /// <summary>Its sheet may only be opening, or have made room for something else.</summary>
    private static bool IsSeen(Button button)
    {
        const float faint = 0.3f;
        for (var above = button.Entity; above is not null; above = above.Parent)
            if (above.Get<Group>() is { Alpha: < faint })
                return false;
        return true;
    }

    /// <summary>Outside the stages nobody has another use for these keys, but while words are typed.</summary>
    private bool IsAtHome => MainEventsLog.Instance is null && Entity.GetDown<TextField>() is not { Listens: true };

    private void PressOrMark()
    {
        // It has the focus from now on: when the press takes it away, that is noticed.
        _focus ??= First();
        _isChosen = true;
        if (_focus is { } button)
        {
            button.Click();
            return;
        }
        MoveOn();
        _looks.Begin();
    }

    /// <summary>Enter and the space bar have no other use, so they need no rest but after a sheet of the menu.</summary>
    private bool IsPressed()
    {
        var byEnter = Input.Pressed(Keys.Enter) || Input.Pressed(Keys.Space);
        if (!byEnter && !IsPressedByPlay())
            return false;
        if (!IsRested && (!byEnter || IsAfterSheet))
        {
            _rests.Prolong(_wasCovered ? SecondsAfterSheet : SecondsToRest);
            return false;
        }
        return !_looks.Runs || !IsGrave(_focus ?? First());
    }

    /// <summary>Something is lost when it is pressed by accident. In a stage nothing is lost by leaving, and the fight goes on.</summary>
    private bool IsGrave(Button? button) => takesThought || TakesThought(button) || MainEventsLog.Instance is null && IsWayOut(button);

    private bool IsPressedByPlay() => (Input.Pressed(Keys.A) || Input.Pressed(Keys.S)) && (inPlay || IsAtHome && !(_fell && IsWayOut(_focus ?? First())));

    private bool IsWayOut(Button? button) => button is not null && (button.Name == escape || button.Get<PaperTab>() is not null);

    /// <summary>A sheet of the menu lay over it, so Enter rests, too. In a stage only the keys of play do.</summary>
    private bool IsAfterSheet => _wasCovered && MainEventsLog.Instance is null;

    /// <summary>Whoever has led the focus to a button means it.</summary>
    private bool IsRested => !_rests.Runs || _isChosen && IsAfterSheet;

    private static bool TakesThought(Button? button) => button.Alive()?.Get<PaperButton>() is { takesThought: true };

    /// <summary>
    /// What the first press presses; null where it only marks. Of several with the name, as in a list, the highest: the rows of a list are
    /// not in their order. An answer takes no thought when it is the only one left.
    /// </summary>
    private Button? First()
    {
        if (firstButton.Alive() is { } given && CanHaveFocus(given))
            return given;
        Found.Clear();
        Entity.CollectDown(Found);
        foreach (var other in around)
            other.CollectDown(Found);

        Button? named = null, wayOut = null, last = null;
        var count = 0;
        foreach (var button in Found)
        {
            if (!CanHaveFocus(button))
                continue;
            if (first.Length == 0 && !TakesThought(button))
                return button;
            if (button.Name == first && (named is null || button.Rect.CentreInWorld.Y > named.Rect.CentreInWorld.Y))
                named = button;
            if (button.Name == escape)
                wayOut = button;
            last = button;
            count++;
        }
        if (first.Length > 0)
            return named ?? wayOut;
        return count == 1 ? last : null;
    }

    private Button[] Buttons => [.. Entity.GetAllDown<Button>(), .. around.SelectMany(other => other.GetAllDown<Button>())];

    private Button? Find(string name) => Array.Find(Buttons, button => button.Name == name);

    /// <summary>To the nearest button on this side. Where there is none, a list moves.</summary>
    private void Move(Vector2 way)
    {
        Looked();
        if (_focus is null && First() is { } begins)
            Mark(begins);
        else if (_focus is not { } from)
            MoveOn();
        else if (way.Y == 0 && from.GetDown<Slider>() is { } slider)
            slider.Value += way.X * SliderStep * (slider.Max - slider.Min);
        else if (Nearest(from, way) is { } nearest)
            Mark(nearest);
        else if (way.Y != 0 && Entity.GetDown<ScrollView>() is { Vertical: true } list)
            list.Push(way.Y * TurnsOfAnArrow);
    }

    /// <summary>Whoever leads the marks somewhere means it, and need not wait.</summary>
    private void Looked()
    {
        _fell = false;
        _looks = default;
    }

    /// <summary>The buttons among which he is: those of this menu, or of one thing around it.</summary>
    private Button[] PartOf(Button from)
    {
        foreach (var other in around)
            if (other.GetAllDown<Button>() is var buttons && buttons.Contains(from))
                return buttons;
        return Entity.GetAllDown<Button>();
    }

    /// <summary>
    /// What lies aside counts as further away, more so when it isn't in line at all, and so does what belongs to another part. A neighbour that
    /// hangs a little lower isn't below.
    /// </summary>
    private Button? Nearest(Button from, Vector2 way)
    {
        var across = new Vector2(way.Y, way.X);
        var least = Extent(from, way) / 4;
        var part = PartOf(from);
        Button? nearest = null;
        var shortest = float.MaxValue;
        foreach (var button in Buttons)
        {
            var step = button.Rect.CentreInWorld - from.Rect.CentreInWorld;
            float ahead = Vector2.Dot(step, way), aside = MathF.Abs(Vector2.Dot(step, across));
            var gap = Math.Max(0, aside - (Extent(from, across) + Extent(button, across)) / 2);
            var (mostAside, far) = part.Contains(button) ? (MostAside, 1) : (MostAsideAround, FarAround);
            var distance = far * (ahead + 2 * (aside + gap));
            if (ahead < least || gap > mostAside * ahead || distance >= shortest || !CanHaveFocus(button) || IsOutOfSight(button, from))
                continue;
            (nearest, shortest) = (button, distance);
        }
        return nearest;
    }

    private static float Extent(Button button, Vector2 way) => MathF.Abs(Vector2.Dot(button.Rect.Size * button.Rect.WorldScale.Flat(), way));

    private bool CanHaveFocus(Button button) =>
        button.Answers && !IsBackdrop(button) && !(takesThought && button.Get<PaperButton>() is { isDull: true });

    /// <summary>The dark around a sheet closes it by a touch; for the keys there is Escape.</summary>
    private static bool IsBackdrop(Button button) => button.Get<Backdrop>() is not null;

    /// <summary>A list shows more only to somebody who is in it already.</summary>
    private static bool IsOutOfSight(Button button, Button from) =>
        button.GetUp<ScrollView>() is { } list && list != from.GetUp<ScrollView>() && !list.Shows(button.Rect);

    /// <summary>To the next button in the order of the screen, after the last one to the first.</summary>
    private void MoveOn()
    {
        Looked();
        var buttons = Array.FindAll(Buttons, CanHaveFocus);
        if (buttons.Length > 0)
            Mark(buttons[(Array.IndexOf(buttons, _focus) + 1) % buttons.Length]);
    }

    private void Leave()
    {
        if (!Bubble.HideShown() && escape.Length > 0)
            Find(escape)?.Click();
    }

    /// <summary>The menu itself leads the keys on, to this button or to where they begin.</summary>
    internal void Focus(Button? button)
    {
        Mark(button);
        _looks.Begin();
    }

    private void Mark(Button? button)
    {
        Bubble.HideShown();
        _focus = button;
        _isChosen = button is not null;
        _standsIn = false;
        brackets.Entity.Active = button is not null;
        if (button is not null)
            button.GetUp<ScrollView>()?.ToChild(button.Rect);
    }

    private void Surround(RectTransform button)
    {
        brackets.Size = button.Size * (button.WorldScale / Transform.WorldScale).Flat();
        var place = ((RectTransform)Transform).PointFromWorld(button.CentreInWorld);
        brackets.LocalPosition = new Vector3(place.X, place.Y, 0);
    }
}
