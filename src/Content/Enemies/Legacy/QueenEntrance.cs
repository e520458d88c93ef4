namespace Duskfable.Content;

/// <summary>Stands before the first of the queen's rooms: the drums begin, and her card is read.</summary>
internal sealed class QueenEntrance : HeroTrigger
{
    internal static readonly BossShow Show = new(12, "paper-queen", () => Prefabs.Build("enemies/paper-queen")!);

    private readonly Entity _card = NameCard.Build(Show);

    protected override void Created() => Scene.Add(Kit.Screen("Queen", ScreenLayer.Hud, _card));

    protected override void Entered()
    {
        SwitchOff();
        Run(Present());
    }

    private IEnumerator<Wait> Present()
    {
        MainEventsLog.Instance.RemoveControl();
        Hero.Need<Body>().Velocity = Vector2.Zero;
        AudioAdressableManager.Instance.superBossMusicReferences = [new(Show.Info.music)];
        ThemeController.Instance.ThemeChangeSuperBoss();
        yield return Wait.For(Run(_card.Need<NameCard>().Pass()));
        MainEventsLog.Instance.GetControl();
    }
}
