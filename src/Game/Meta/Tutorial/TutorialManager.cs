namespace Duskfable.Game;

/// <summary>
/// Shows a new player round the menu: his gear when he first comes here, the talents after two stages, the dungeons after three. Each comes
/// once, can be left at any time, and ends by itself when something that it would point at isn't there.
/// </summary>
[Order(StartOrder.Menu)]
public partial class TutorialManager : Component
{
    /// <summary>The entry of the save that says that there is nothing left to show.</summary>
    public const string AllDone = CloudSaving.FINISH_TUTORIAL;
    public const string finishInventoryTutorial = CloudSaving.finishInventoryTutorial;
    public const string finishTalentTutorial = CloudSaving.finishTalentTutorial;
    public const string finishEventTutorial = CloudSaving.finishEventTutorial;

    /// <summary>Pages slide and sheets unfold before they can be pointed at.</summary>
    private const float SettleSeconds = 0.4f;
    /// <summary>A page or sheet that takes longer is not coming.</summary>
    private const float PatienceSeconds = 6;

    public TutorialCase TutorialCase = TutorialCase.None;
    /// <summary>The dark with its hole; it takes keys and touches, so nothing below has to be locked.</summary>
    public Entity page;
    /// <summary>Takes keys and touches before the first step and for a moment after each: they would press what lies below.</summary>
    public Entity pause;
    public Guide guide;
    /// <summary>A sentence for each press.</summary>
    public string[] inventoryWords = [], talentWords = [], eventWords = [];
    public int topLevelReached;

    private bool _pressed, _left;
    /// <summary>Whoever pressed twice on his way here hasn't read the first sentence.</summary>
    private TimeToLook _looks;

    protected override void Started() => OnInit();

    public void OnInit()
    {
        if (CloudSaving.Instance == null || CloudSaving.GetBool(AllDone))
            return;
        topLevelReached = CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS);
        if (topLevelReached < 2 && !CloudSaving.GetBool(finishInventoryTutorial))
            StartInventoryTutorial();
        else if (topLevelReached == 2 && !Preferences.Has(finishTalentTutorial))
            StartTalentTutorial();
        else if (topLevelReached == 3)
            StartEventTutorial();
        else if (topLevelReached > 3)
            CloudSaving.SetBool(AllDone, true);
    }

    /// <summary>What the hand points at was pressed.</summary>
    public void OnClickTutorial()
    {
        if (page.Active)
            _pressed = !_looks.Runs;
        else
            Log.Info("on click");
    }

    /// <summary>The player knows his way.</summary>
    public void Leave() => _left = true;

    private void Begin(TutorialCase which, string[] words, TutorialStep[] steps, Action finish)
    {
        TutorialCase = which;
        pause.Active = true;
        _looks.Begin();
        Run(Lead(words, steps, finish));
    }

    private IEnumerator<Wait> Lead(string[] words, TutorialStep[] steps, Action finish)
    {
        for (var i = 0; i < steps.Length && !_left; i++)
        {
            var step = steps[i];
            var patience = Time.RealNow + PatienceSeconds;
            yield return Wait.Until(() => step.Target() is { Entity.ActiveInScene: true } || Time.RealNow > patience);
            if (step.Target() is not { Entity.ActiveInScene: true } target)
                break;
            _pressed = false;
            guide.PointAt(target, words[i]);
            (pause.Active, page.Active) = (false, true);
            yield return Wait.Until(() => _pressed || _left);
            page.Active = false;
            if (!_left)
                step.Press();
            pause.Active = true;
            yield return Wait.RealSeconds(SettleSeconds);
        }
        pause.Active = false;
        finish();
    }
}
