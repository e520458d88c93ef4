namespace Duskfable.Content;

/// <summary>The stage ends with the last of its queens, whether or not anybody has walked up to the first.</summary>
internal sealed class QueensEnd : Component
{
    private const float VictorySeconds = 10;

    protected override void Started() => Run(Await(Scene.All<Enemy_FlyBoss>(withInactive: true)));

    private static IEnumerator<Wait> Await(Enemy_FlyBoss[] queens)
    {
        if (queens.Length == 0)
            yield break;
        yield return Wait.Until(() => Array.TrueForAll(queens, static queen => queen == null));
        // Her last brood does not take the victory away.
        var hero = NinjaMovementScript.Instance;
        hero.Shelter(VictorySeconds);
        MainEventsLog.Instance.RiseAsWinner();
        ThemeController.Instance.KetThucBoss();
        hero.An3Scroll();
        MainEventsLog.Instance.EndEventBoss();
        MainEventsLog.Instance.FinishBoss();
    }
}
