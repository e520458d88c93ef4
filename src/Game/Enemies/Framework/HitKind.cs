namespace Duskfable.Game;

/// <summary>The ways in which the hero and his helpers hurt an enemy. Each asks the enemy first whether he lets it through (<c>Lets</c>).</summary>
public enum HitKind
{
    /// <summary>A throw, a slash or a dash (<see cref="EnemyBase.Hit"/>).</summary>
    Blow,
    /// <summary>A slash from behind, and some dashes (<see cref="EnemyBase.HitPefect"/>).</summary>
    Perfect,
    /// <summary>A clone, or what an ability lets fly (<see cref="EnemyBase.HitCloneHoacAbilityBullet"/>).</summary>
    Helper,
    /// <summary>A pet's bite, or a blast (<see cref="EnemyBase.HitNormal"/>).</summary>
    Bite,
    /// <summary>Equipment takes its head (<see cref="EnemyBase.HitDashHeadShotArtifact"/>).</summary>
    Beheading,
    /// <summary>What an element takes (<see cref="EnemyBase.TakeDamageEffect"/>).</summary>
    Element,
    /// <summary>Elements take hold (<see cref="EnemyBase.TakesElements"/>).</summary>
    Touch,
}
