namespace Duskfable.Game;

/// <summary>Hands the moments of the worm's movement to it.</summary>
public class SauDatAnimator : Component
{
    public SauDatManager sauDatManager;

    public void Move() => sauDatManager.Move();
    public void EnableCollider() => sauDatManager.EnableCollider();
    public void DisableCollider() => sauDatManager.DisableCollider();
}
