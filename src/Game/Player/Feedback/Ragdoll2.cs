namespace Duskfable.Game;

/// <summary>On the limbs of a lying corpse: an explosion tears it apart.</summary>
public class Ragdoll2 : Component
{
    /// <summary>The whole corpse. Once it is gone no other limb hears of the same explosion.</summary>
    public Transform main;

    public void Exp(Vector3 noP)
    {
        NinjaMovementScript.Instance.NoBanhRagdoll(Transform.Position);
        main.Entity.Destroy();
    }
}
