namespace Duskfable.Game;

/// <summary>A roof or wall that fades while the hero is behind it.</summary>
public class Faded : Component
{
    private const float GoneSeconds = 3;
    private const float DeathSeconds = 2;

    /// <summary>It stays open and is gone soon ("dùng 1 lần", used once).</summary>
    public bool Dung1Lan;
    internal Animator anim;
    internal bool opened;

    protected override void Created() => anim = Need<Animator>();

    protected override void TriggerEnter(Collider other)
    {
        if (opened || other.Tag != GameTags.Player)
            return;
        opened = true;
        anim.Set("Open");
        if (Dung1Lan)
            CallLater(nameof(TuHuy), GoneSeconds);
    }

    /// <summary>Who dashes out leaves it open.</summary>
    protected override void TriggerExit(Collider other)
    {
        if (!opened || Dung1Lan || other.Tag != GameTags.Player)
            return;
        var hero = NinjaMovementScript.Instance;
        if (hero.isDieing)
            CallLater(nameof(FadeOutAfterSecs), DeathSeconds);
        else if (!hero.dashing)
            FadeOutAfterSecs();
    }

    public void FadeOutAfterSecs()
    {
        opened = false;
        anim.Set("Close");
    }

    /// <summary>Ends itself ("tự hủy").</summary>
    public void TuHuy() => Entity.Destroy();
}
