namespace Duskfable.Game;

public class SniperAnimation : MarksmanAnimation<Sniper>;
