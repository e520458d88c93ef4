namespace Duskfable.Content;

/// <summary>Calls one clone after the other: a shadow that cuts, one that throws, and the Monkey King.</summary>
public sealed class CompanionsShow : Component
{
    private const float OpeningSeconds = 2.6f;
    private const float SecondsBetweenClones = 4;

    private static readonly string[] Clones = [Content.Clones.Shadow, Content.Clones.Thrower, Content.Clones.MonkeyKing];

    protected override void Started() => Run(Show());

    private static IEnumerator<Wait> Show()
    {
        yield return Wait.Seconds(OpeningSeconds);
        var maker = PrefabManager.Instance;
        for (var turn = 0;; turn++)
        {
            maker.cloneNormal = Prefabs.Get(Clones[turn % Clones.Length]);
            maker.SpawnNormalClone(NinjaMovementScript.Instance.Transform.Position.Flat() + new Vector2(2, 3));
            yield return Wait.Seconds(SecondsBetweenClones);
        }
    }
}
