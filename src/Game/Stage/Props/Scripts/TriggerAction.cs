namespace Duskfable.Game;

/// <summary>Does one thing with its target: removes it, plays its tween, path or animation, or calls it by an operation's name.</summary>
public class TriggerAction : HeroTrigger, IAfterLoad
{
    /// <summary>The first is "biến mất", vanish.</summary>
    public enum TypeAction { BienMat, PlayTween, PlayAnimation, SendMessage, PlayTweenPath }

    public TypeAction type;
    public Entity Target;
    public string message = "";
    public float Delay;
    /// <summary>It acts once.</summary>
    public bool autoKill = true;

    void IAfterLoad.AfterLoad()
    {
        if (type == TypeAction.SendMessage && Target != null && !Target.Hears(message))
            throw new FormatException($"\"{Target.Name}\" has no operation \"{message}\"");
    }

    protected override void Entered()
    {
        if (Target == null)
            return;
        switch (type)
        {
            case TypeAction.BienMat: BienMat1(); break;
            case TypeAction.PlayTween: CallLater(nameof(Tween1), Delay); break;
            case TypeAction.PlayAnimation: CallLater(nameof(PlayAnim1), Delay); break;
            case TypeAction.SendMessage: CallLater(nameof(Mess1), Delay); break;
            case TypeAction.PlayTweenPath: CallLater(nameof(Tween2), Delay); break;
        }
        if (autoKill)
            SwitchOff();
    }

    public void BienMat1() => Target.Destroy(Delay);
    public void Tween1() => Target.Alive()?.Moves(path: false)?.Play();
    public void Tween2() => Target.Alive()?.Moves(path: true)?.Play();
    public void PlayAnim1() => Target.Alive()?.Get<Animator>()?.Set("Action");
    public void Mess1() => Target.Alive()?.Send(message);
}
