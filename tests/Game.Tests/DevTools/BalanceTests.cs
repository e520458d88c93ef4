namespace Duskfable.Game.Tests.DevTools;

public sealed class BalanceTests : ContentTests
{
    private readonly Host _game;

    public BalanceTests()
    {
        _game = new Host(new HostOptions { Scene = BalanceScene.Name });
        _game.Advance(3);
        Scene.First<ToolGameManager>()!.ToolStatButton();
        _game.Step();
    }

    public override void Dispose()
    {
        _game.Dispose();
        base.Dispose();
    }

    /// <summary>Of a second set the hero has as much as if he had worn no other before.</summary>
    [Fact]
    public void A_whole_set_leaves_nothing_behind_when_another_level_is_typed()
    {
        var now = CharacterStatsInGame.Instance;
        var bare = (now.playerDMG, now.maxHp);
        Wear("10");
        var strong = now.playerDMG;
        Wear("x");
        Assert.Equal(strong, now.playerDMG);
        Wear("1");
        Assert.True(now.playerDMG < strong);
        for (var slot = 0; slot < CharacterStats.Slots; slot++)
            CharacterStats.Instance.RemoveSwitchItemTool(slot);
        Assert.Equal(bare, (now.playerDMG, now.maxHp));
    }

    [Fact]
    public void All_that_a_unique_set_gives_can_be_read()
    {
        ToolStats.Instance.PickRarityDropDownChange((int)ITEM_RARITY.Unique);
        Wear("1");
        var page = Scene.First<ToolGameManager>()!.toolStatsPanel;
        var gifts = ToolStats.Instance.itemToolObjects.SelectMany(piece => piece.textStatItem).ToArray();
        Assert.All(gifts, gift => Assert.True(gift.Entity.ActiveInScene && RightOf(gift.Rect) < RightOf(page.Rect()), gift.Text));

        static float RightOf(RectTransform rect) => rect.CentreInWorld.X + rect.Size.X / 2;
    }

    /// <summary>A jumps, 2 opens another page, and both are letters.</summary>
    [Fact]
    public void Who_types_a_level_neither_jumps_nor_turns_the_page()
    {
        var (hero, panel) = (NinjaMovementScript.Instance, Scene.First<ToolGameManager>()!);
        var ground = hero.Transform.Position.Y;
        _game.Click("Level");
        _game.Step();
        Type(Keys.A, 'a');
        Type(Keys.D2, '2');
        Assert.Equal("1a2", ToolStats.Instance.inputFieldLevel.Text);
        Assert.Equal((ground, true), (hero.Transform.Position.Y, panel.toolStatsPanel.Active));

        Type(Keys.Enter, '\r');
        Type(Keys.A, 'a');
        Type(Keys.D2, '2');
        Assert.Equal("1a2", ToolStats.Instance.inputFieldLevel.Text);
        Assert.True(hero.Transform.Position.Y > ground);
        Assert.True(panel.toolTalentPanel.Active);
    }

    private void Wear(string level)
    {
        ToolStats.Instance.inputFieldLevel.Text = level;
        _game.Click("WearAll");
        _game.Step();
    }

    private void Type(Keys key, char letter)
    {
        _game.Press(key);
        _game.Type(letter);
        _game.Step(5);
        _game.Release(key);
        _game.Step();
    }
}
