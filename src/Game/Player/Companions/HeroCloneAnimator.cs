namespace Duskfable.Game;

/// <summary>On a clone's figure: passes the moments of its clips on to the clone.</summary>
public class HeroCloneAnimator : Component
{
    public HeroClone clone;

    public void Attack() => clone.AttackMelee();
    public void SetDash() => clone.Entity.Send("SetDash");
    public void SetDashChase() => clone.Entity.Send("SetDashChase");
    public void LookAtEnemy() => clone.Entity.Send("LookAtEnemy");
}
