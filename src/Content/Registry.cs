namespace Duskfable.Content;

/// <summary>Everything that content offers. A folder with many prefabs or scenes has a list of its own.</summary>
public static class Registry
{
    public static void RegisterAll()
    {
        // What can be placed.
        Prefabs.Register(HeroPrefab.Name, HeroPrefab.Build);
        HeroTools.Register();
        Bestiary.Register();
        StageList.Register();
        EffectPrefabs.Register();
        CardDeck.Register();
        QuestFiles.Register();
        Townsfolk.Register();
        ErrandThings.Register();

        // The way through the game.
        SceneLoader.Register(TitleScene.Name, TitleScene.Build);
        SceneLoader.Register(FirstStoryScene.Name, FirstStoryScene.Build);
        SceneLoader.Register(SnowStoryScene.Name, SnowStoryScene.Build);
        SceneLoader.Register(SkyStoryScene.Name, SkyStoryScene.Build);
        SceneLoader.Register(EmberStoryScene.Name, EmberStoryScene.Build);
        SceneLoader.Register(LastStoryScene.Name, LastStoryScene.Build);
        SceneLoader.Register(SelectScene.Name, SelectScene.Build);
        SceneLoader.Register(MenuScene.Name, MenuScene.Build);
        SceneLoader.Register(AlreadyOpenScene.Name, AlreadyOpenScene.Build);
        SceneLoader.Register(BetweenScene.Name, BetweenScene.Build);
        SceneLoader.Register(DamagedScene.Name, DamagedScene.Build);
        SceneLoader.Damaged = DamagedScene.Show;
        CampaignStage.Register();
        Dungeons.Register();
        OlderScenes.Register();

        Rooms.Register();
    }
}
