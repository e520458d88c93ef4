namespace Duskfable.Game;

/// <summary>A block whose movement begins at the first touch.</summary>
public abstract class TouchBlock : Component
{
    internal Animator anim;
    internal bool action;

    protected override void Created() => anim = Need<Animator>();
    protected override void ContactBegin(Contact contact) => Begin();
    protected override void TriggerEnter(Collider other) => Begin();

    private void Begin()
    {
        if (action)
            return;
        action = true;
        anim.Running = true;
    }
}
