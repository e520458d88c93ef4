namespace Duskfable.Game.Tests.Quests;

/// <summary>When somebody speaks, who gives way to whom, and what is seen of a talk.</summary>
public sealed class TalkTests : VillagePlay
{
    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;
    private static WorldDialogueController Bubbles => Quests.bubbleController;

    [Fact]
    public void Whoever_leaps_by_is_spoken_to_but_a_talk_that_holds_him_waits_until_he_stands()
    {
        LeapInto("MelonSeller");
        Assert.True(Bubbles.IsActive && !Hero.IsGrounded);

        // Until then nobody falls into another one's words.
        LeapInto("Suzu");
        Assert.True(Bubbles.IsActive && !Talk.IsActive && !Hero.IsGrounded);
        Until(() => Hero.IsGrounded, 1);
        Assert.False(Talk.IsActive);
        Until(() => Talk.IsActive, 1);
        Assert.True(Hero.IsGrounded && !Bubbles.IsActive);
    }

    [Fact]
    public void Whoever_lands_beside_somebody_in_full_run_is_not_carried_past_him()
    {
        const float atTheEdge = 0.9f;
        var suzu = Scene.All<QuestNPC>().First(npc => npc.actorId == "Suzu").Transform.Position;
        Game.Press(Keys.Right);
        Hero.Transform.Position = suzu + new Vector3(-6, 1.2f, 0);
        Until(() => Hero.Transform.Position.X > suzu.X - 4);
        Hero.Transform.Position = suzu + new Vector3(atTheEdge, 1.5f, 0);
        Until(() => Talk.IsActive, 1);
    }

    [Theory]
    [InlineData(QuestContentMode.AmbientTalk, true)]
    [InlineData(QuestContentMode.StoryTalk, false)]
    public void Only_people_by_the_road_give_way_to_the_next_one(QuestContentMode mode, bool givesWay)
    {
        var melons = Quests.GetQuestDefinition(151)!;
        var usual = melons.contentMode;
        melons.contentMode = mode;
        try
        {
            GoTo("MelonSeller");
            Assert.True(Bubbles.IsActive);
            GoTo("NoodleCook");
            Assert.Equal(givesWay ? "NoodleCook" : "MelonSeller", Bubbles.npc!.Entity.Need<QuestNPC>().actorId);
            Assert.Equal(QuestState.NotStarted, Quests.GetState(151));
        }
        finally
        {
            melons.contentMode = usual;
        }
    }

    [Fact]
    public void Only_whoever_speaks_is_seen()
    {
        Sprite own = Pictures.Find("screens/people/suzu")!, other = Pictures.Find("screens/people/mai")!;
        Talk.illustrationImage = null;
        Talk.StartDialogue(new DialogueSequence
        {
            spriteNpc = own, spriteExtra1 = other, illustration = { sprite = other, hidePortraits = false },
            lines = [new() { text = "I." }, new() { text = "She.", speaker = DialogueSpeaker.Extra1 }, new() { text = "You.", speaker = DialogueSpeaker.Player }],
            choices = [new() { text = "We." }],
        });
        AssertSeen(own, null);
        Talk.OnNextClicked();
        AssertSeen(other, null);
        Talk.OnNextClicked();
        AssertSeen(null, Talk.defaultPlayerPortrait);
        Talk.OnNextClicked();
        AssertSeen(null, null);
        Assert.False(Talk.dialogueText.Entity.ActiveInScene || Talk.nextButton.Entity.ActiveInScene);
        Assert.Equal(1, Talk.choicePanel.ChildCount);
    }

    /// <summary>A scene may leave out what its talks don't need.</summary>
    [Fact]
    public void Without_a_place_for_answers_a_talk_ends_with_its_last_line()
    {
        var ends = 0;
        Talk.onDialogueEnd.Add(() => ends++);
        Talk.choicePanel.Destroy();
        Talk.npcNameText.Entity.Destroy();
        Game.Step();
        Talk.StartDialogue(new DialogueSequence { lines = [new() { text = "Which?" }], choices = [new() { text = "This one." }] });
        Assert.Equal("Next", Talk.nextButtonLabel.Text);
        Talk.OnNextClicked();
        Assert.True(!Talk.IsActive && ends == 1);
    }

    [Fact]
    public void A_picture_in_a_talk_has_its_own_size_or_that_of_its_place()
    {
        var image = Talk.illustrationImage!;
        var place = image.Rect.Size;
        Show(useNativeSize: true);
        Assert.Equal(Image.NativeSize(image.Sprite!), image.Rect.Size);
        Show(useNativeSize: false);
        Assert.True(image.Rect.Size == place && image.KeepAspect);

        void Show(bool useNativeSize) => Talk.StartDialogue(new DialogueSequence
        {
            lines = [new() { text = "Look." }], illustration = { sprite = Pictures.Find("screens/last-page"), useNativeSize = useNativeSize },
        });
    }

    private static void AssertSeen(Sprite? npc, Sprite? player)
    {
        Assert.Equal(npc, Talk.npcPortrait.Entity.ActiveInScene ? Talk.npcPortrait.Sprite : null);
        Assert.Equal(player, Talk.playerPortrait.Entity.ActiveInScene ? Talk.playerPortrait.Sprite : null);
    }

    private void LeapInto(string actor)
    {
        Hero.Transform.Position = Scene.All<QuestNPC>().First(npc => npc.actorId == actor).Transform.Position + new Vector3(0, 3, 0);
        Game.Step(6);
    }
}
