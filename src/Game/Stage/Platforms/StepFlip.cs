namespace Duskfable.Game;

/// <summary>Mirrors a thing at a step of its movement.</summary>
public class StepFlip : Component
{
    public Transform? flipTarget;

    public void Flip() => (flipTarget.Alive() ?? Transform).Scale *= new Vector3(-1, 1, 1);
}
