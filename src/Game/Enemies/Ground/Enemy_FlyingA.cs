namespace Duskfable.Game;

/// <summary>The thorn drum: nothing hurts it but a foot on its skin.</summary>
public class Enemy_FlyingA : EnemyStinger;
