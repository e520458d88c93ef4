namespace Duskfable.Game;

/// <summary>A block whose movement begins at the first touch.</summary>
public abstract class TouchBlock : Component
{
    /// <summary>What is in it, and is there to be taken once its lid is up.</summary>
    public Entity gift;

    internal Animator anim;
    internal bool action;

    protected override void Created() => anim = Need<Animator>();
    protected override void ContactBegin(Contact contact) => Begin();
    protected override void TriggerEnter(Collider other) => Begin();

    public void ShowGift() => gift.Active = true;

    private void Begin()
    {
        if (action)
            return;
        action = true;
        anim.Running = true;
    }
}
