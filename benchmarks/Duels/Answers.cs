namespace Duskfable.Benchmarks;

/// <summary>The way in which each kind is meant to be met.</summary>
internal static class Answers
{
    private static readonly Dictionary<Way, string[]> Table = new()
    {
        [Way.KeepAway] =
        [
            "bomb-hugger", "old-bomb-hugger", "bone-hugger", "arm-swinger", "field-guard", "cracker-dog", "mask-pup", "leaping-spider",
            "jumping-bones", "cricket", "jumping-doll", "spike-shield",
        ],
        [Way.Jump] = ["gun-guard", "old-gun-guard", "wheel", "dash-clerk", "ghost", "gunner", "sniper", "tower-archer", "centaur-archer", "bone-archer", "shield-runner"],
        [Way.CloseIn] =
        [
            "archer", "archer-guard", "fire-archer", "spearman", "mage", "knifer", "poisoner", "mender", "witch", "skull-tower", "straw-man", "skull",
            "bat", "spitting-bat", "old-shield-guard",
        ],
        [Way.Behind] =
        [
            "bone-lancer", "charging-guard", "walking-guard", "twin-sword", "sleeping-giant", "bomb-thrower", "bull", "swordsman", "altar-samurai", "golem", "centaur",
        ],
    };

    public static Way To(string kind) => Table.FirstOrDefault(entry => entry.Value.Contains(kind), new(Way.AfterMiss, [])).Key;
}
