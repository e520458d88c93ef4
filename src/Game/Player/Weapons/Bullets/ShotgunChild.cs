namespace Duskfable.Game;

/// <summary>A pellet of a <see cref="Shotgun"/>.</summary>
public class ShotgunChild : ShortLivedBullet;
