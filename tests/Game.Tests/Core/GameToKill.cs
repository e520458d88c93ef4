namespace Duskfable.Game.Tests.Core;

/// <summary>Wins one stage after the other until its process is killed. It says what it found and what has reached the disk.</summary>
internal static class GameToKill
{
    private static void Main(string[] arguments)
    {
        using var game = new TitleGame(arguments[0]).Ready();
        var profile = CharacterStats.Instance;
        var tampered = game.Logged("bi sua tay");
        var stage = CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS);
        var open = stage == MainEventsLog.MAX_LEVEL_CAMPAIGN - 1 || CloudSaving.Instance.levelProgress[stage] == CloudSaving.OpenStage;
        var purse = Preferences.GetInt("_Gold") == profile.playerGold;
        Console.WriteLine($"found {profile.playerGold} {profile.playerDiamond} {(tampered ? "tampered" : !open ? "shut in" : purse ? "whole" : "robbed")}");

        while (true)
        {
            profile.IncreaseGold(1);
            profile.IncreaseGem(1);
            new MainEventsLog { Hero = new NinjaMovementScript(), currentLevel = $"{++stage}", coin = profile.playerGold }.EndEvent();
            Console.WriteLine($"saved {profile.playerGold}");
            game.Host.Step();
        }
    }
}
