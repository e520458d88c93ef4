namespace Duskfable.Game;

/// <summary>A shield ("khiên") that takes the hits itself: they only make its soldier turn round.</summary>
public class KhienPhuThuy : Component
{
    public Transform LinhScript;

    public void Hit(Vector2 point) => LinhScript.Entity.Send("HitBack");

    /// <summary>A dash goes through it.</summary>
    public void DashOver() { }
}
