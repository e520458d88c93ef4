namespace Duskfable.Game;

/// <summary>The least that a ground enemy needs: one blow. The name means "test of inheriting".</summary>
public class TestKeThua : EnemyMember
{
    public void Chem() => Chem1Hit();
}
