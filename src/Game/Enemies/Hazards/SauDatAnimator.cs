namespace Duskfable.Game;

/// <summary>Hands the moments of its movements to the worm whose figure it moves.</summary>
public class SauDatAnimator : Component
{
    public SauDatManager sauDatManager;

    public void Move() => sauDatManager.Move();
    public void SpamRock() => sauDatManager.SpamRock();
    public void EnableCollider() => sauDatManager.EnableCollider();
    public void DisableCollider() => sauDatManager.DisableCollider();
}
