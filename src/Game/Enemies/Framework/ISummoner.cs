namespace Duskfable.Game;

/// <summary>An enemy that calls others; spawn points say how often, and whether those count for the arena.</summary>
public interface ISummoner
{
    bool isAreaGoiDauLau { get; set; }
    float coolDownSummon { get; set; }
}
