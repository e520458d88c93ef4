namespace Duskfable.Game;

/// <summary>Plays its target's tween or path, and may bring it back to its start to work again.</summary>
public class TriggerActionTween : HeroTrigger
{
    public enum TypeAction { PlayTweenPath, PlayTween }
    /// <summary>Works once ("làm 1 lần") or many times ("làm nhiều lần").</summary>
    public enum ActionAfter { Lam1Lan, LamNhieuLan }

    public TypeAction type;
    public Entity Target;
    public float Delay;
    public ActionAfter action;
    public float DelayRestart = 2;
    /// <summary>Off while the target goes back.</summary>
    public Entity? RungObj;
    /// <summary>How long after the target's return it works again, in seconds.</summary>
    public float TimeToWork = 2;

    protected override void Started()
    {
        if (Target == null)
            return;
        foreach (var tween in Target.GetAll<Tween>())
            tween.discardAtEnd = action == ActionAfter.Lam1Lan;
    }

    protected override void Entered() => ActionTiep();

    /// <summary>The same as if the hero had come ("tiếp", go on).</summary>
    public void ActionTiep()
    {
        if (Target == null)
            return;
        CallLater(type == TypeAction.PlayTweenPath ? nameof(TweenPath) : nameof(TweenAnimation), Delay);
    }

    public void TweenPath() => Play(path: true);
    public void TweenAnimation() => Play(path: false);

    public void Rewind()
    {
        Optional.Hide(RungObj);
        var way = Target.Alive()?.Moves(path: true);
        way?.PlayBack();
        CallLater(nameof(GetColl), TimeToWork + (way?.duration ?? 0));
    }

    public void GetColl()
    {
        Need<Collider>().Running = true;
        Optional.Show(RungObj);
    }

    private void Play(bool path)
    {
        Target.Alive()?.Moves(path)?.Play();
        SwitchOff();
        if (action == ActionAfter.LamNhieuLan)
            CallLater(nameof(Rewind), DelayRestart);
    }
}
