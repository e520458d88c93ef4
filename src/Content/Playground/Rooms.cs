/*
 * Makes the trial scenes known to the scene loader under their names. Each entry passes the Build
 * method itself rather than its result, so listing a scene here does not construct it. Register
 * has to run before one of these names is asked for.
 */
using Duskfable.Content.Cards;
using Duskfable.Content.Screens;

namespace Duskfable.Content.Playground;

/// <summary>The scenes in which single things are looked at and tried. No way of the game leads here.</summary>
internal static class Rooms
{
    public static void Register()
    {
        SceneLoader.Register(PlaygroundScene.Name, PlaygroundScene.Build);
        SceneLoader.Register(DojoScene.Name, DojoScene.Build);
        SceneLoader.Register(PuppetScene.Name, PuppetScene.Build);
        SceneLoader.Register(TheatreScene.Name, TheatreScene.Build);
        SceneLoader.Register(WidgetsScene.Name, WidgetsScene.Build);

        SceneLoader.Register(WorkshopScene.Name, WorkshopScene.Build);
        SceneLoader.Register(GauntletScene.Name, GauntletScene.Build);

        SceneLoader.Register(ThrowsScene.Name, ThrowsScene.Build);
        SceneLoader.Register(FallsScene.Name, FallsScene.Build);
        SceneLoader.Register(CompanionsScene.Name, CompanionsScene.Build);
        SceneLoader.Register(BestiaryScene.Name, BestiaryScene.Build);
        SceneLoader.Register(BattleScene.Name, BattleScene.Build);
        // This class and CharmsScene enter themselves through a Register of their own, so the
        // names they go by are found there and not in this list.
        ArenaScene.Register();

        SceneLoader.Register(CardsScene.Name, CardsScene.Build);
        SceneLoader.Register(ShowcaseScene.Name, ShowcaseScene.Build);
        CharmsScene.Register();

        SceneLoader.Register(EffectsScene.Name, EffectsScene.Build);
        SceneLoader.Register(EffectsWall.SceneName, EffectsWall.Build);
    }
}
