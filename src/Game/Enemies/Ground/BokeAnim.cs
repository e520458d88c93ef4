namespace Duskfable.Game;

public class BokeAnim : MarksmanAnimation<EnemyBoke>;
