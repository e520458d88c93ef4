namespace Duskfable.Content.Playground;

/// <summary>Calls one clone after the other.</summary>
public sealed class CompanionsShow : Component
{
    private const float OpeningSeconds = 2.6f, SecondsBetweenClones = 4;

    protected override void Started() => Run(Show());

    private static IEnumerator<Wait> Show()
    {
        yield return Wait.Seconds(OpeningSeconds);
        while (true)
        {
            var place = NinjaMovementScript.Instance.Transform.Position.Flat();
            AbilityManager.Instance.isCloneWukong = !AbilityManager.Instance.isCloneWukong;
            PrefabManager.Instance.SpawnNormalClone(place + new Vector2(2, 3));
            yield return Wait.Seconds(SecondsBetweenClones);
        }
    }
}
