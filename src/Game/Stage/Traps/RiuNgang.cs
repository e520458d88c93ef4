namespace Duskfable.Game;

/// <summary>A swinging axe ("rìu"). Its blade is what hurts.</summary>
public class RiuNgang : Component
{
    public float delay;
    public Animator anim;
    public float speedAnimtion = 0.5f;

    /// <summary>Also when it comes back from sleep, in which its swing was forgotten.</summary>
    protected override void Enabled()
    {
        anim.Speed = speedAnimtion;
        CallLater(nameof(Chem), delay);
    }

    public void Chem() => anim.Set("Action");
}
