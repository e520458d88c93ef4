namespace Duskfable.Game.Tests.Core;

/// <summary>Plays and saves without a pause until its process is killed. It says what it found and what has reached the disk.</summary>
internal static class GameToKill
{
    private static void Main(string[] arguments)
    {
        using var game = new TitleGame(arguments[0]).Ready();
        var profile = CharacterStats.Instance;
        var tampered = game.Logged("bi sua tay");
        Console.WriteLine($"found {profile.playerGold} {profile.playerDiamond} {(tampered ? "tampered" : "whole")}");

        while (true)
        {
            profile.IncreaseGold(1);
            profile.IncreaseGem(1);
            CloudSaving.FlushLocal();
            Console.WriteLine($"saved {profile.playerGold}");
            game.Host.Step();
        }
    }
}
