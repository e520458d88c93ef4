namespace Duskfable.Content;

/// <summary>Everything that content offers. A folder's own registry adds its prefabs and scenes.</summary>
public static class Registry
{
    public static void RegisterAll()
    {
        SceneLoader.Register(Title.TitleScene.Name, Title.TitleScene.Build);
        SceneLoader.Register(Title.FirstStoryScene.Name, Title.FirstStoryScene.Build);
        StageThings.Register();
        Things.Register();
        SceneLoader.Register(Playground.WorkshopScene.Name, Playground.WorkshopScene.Build);
        CampaignStage.Register();
        Dungeons.Register();
        SceneLoader.Register(Select.SelectScene.Name, Select.SelectScene.Build);
        SceneLoader.Register(Select.BetweenScene.Name, Select.BetweenScene.Build);
        SceneLoader.Register(Playground.PlaygroundScene.Name, Playground.PlaygroundScene.Build);
        SceneLoader.Register(Playground.PuppetScene.Name, Playground.PuppetScene.Build);
        SceneLoader.Register(Playground.TheatreScene.Name, Playground.TheatreScene.Build);
        SceneLoader.Register(Playground.DojoScene.Name, Playground.DojoScene.Build);
        Prefabs.Register(HeroPrefab.Name, HeroPrefab.Build);
        SceneLoader.Register(Screens.WidgetsScene.Name, Screens.WidgetsScene.Build);
        Effects.Register();
        Doors.Register();
        SceneLoader.Register(Playground.GauntletScene.Name, Playground.GauntletScene.Build);
        HeroTools.Register();
        Bestiary.Register();
        Playground.ArenaScene.Register();
        SceneLoader.Register(Playground.BattleScene.Name, Playground.BattleScene.Build);
        SceneLoader.Register(Playground.BestiaryScene.Name, Playground.BestiaryScene.Build);
        Cards.CardDeck.Register();
        SceneLoader.Register(Cards.CardsScene.Name, Cards.CardsScene.Build);
        SceneLoader.Register(Cards.ShowcaseScene.Name, Cards.ShowcaseScene.Build);
        Playground.CharmsScene.Register();
        SceneLoader.Register(Playground.EffectsScene.Name, Playground.EffectsScene.Build);
        SceneLoader.Register(Playground.FallsScene.Name, Playground.FallsScene.Build);
        SceneLoader.Register(Playground.CompanionsScene.Name, Playground.CompanionsScene.Build);
        SceneLoader.Register(Playground.ThrowsScene.Name, Playground.ThrowsScene.Build);
        SceneLoader.Register(Playground.EffectsWall.SceneName, Playground.EffectsWall.Build);
    }
}
