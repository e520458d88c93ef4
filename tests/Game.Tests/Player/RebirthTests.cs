namespace Duskfable.Game.Tests.Player;

/// <summary>Whatever he was doing when he died, he comes back whole and can be steered.</summary>
public sealed class RebirthTests : Stage.ThingPlay
{
    private const float Rebirth = 3.3f, Control = 1.6f;

    public static TheoryData<string> Ends => ["swimming", "praying", "limping", "listening"];

    [Theory, MemberData(nameof(Ends))]
    public void All_that_he_lost_comes_back(string end)
    {
        Put(8, OnFloor);
        switch (end)
        {
            case "swimming": Zone(GameTags.Water); break;
            case "praying": Zone(GameTags.Mieu); break;
            case "limping": Hero.NinjaHurt(); break;
            default: Stand("people/dialogue", 3).Need<CutSceneManager>().StartDialogue(); break;
        }
        Game.Step(5);
        Hero.ActiveCheckpoint = new Vector3(16, OnFloor, 0);
        Hero.NinjaDiesKillZone();
        Game.Advance(1);
        Hero.NinjaLifeSteal(1);
        Hero.GetControl();
        Assert.Equal((0, false), (Hero.HpBar.Fill, Stage.HasControl));
        Game.Advance(Rebirth - 1 + Control);
        for (var line = 0; end == "listening" && line < 5; line++)
        {
            Game.Click("go on");
            Game.Advance(0.5f);
        }
        Assert.True(Stage.HasControl && Stage.PlayAllSkills.Active && Hero.canFi);
        Assert.False(Hero.AnimatorController.Bool("Hurt"));
        Assert.True(RunsTo(20, 2));

        static void Zone(string tag) => Scene.Add(
            new Entity(tag) { Tag = tag, Layer = GameLayers.HeroZone, Transform = { Position = new Vector3(8, 3.8f, 0) } }
                .With(new BoxCollider { Size = new Vector2(3, 3), Trigger = true }));
    }

    [Fact]
    public void Who_falls_under_the_mask_has_it_at_once_again()
    {
        Tap(Keys.W);
        Game.Advance(1);
        Assert.InRange(Stage.colT2, 0.5f, 0.9f);
        Assert.True(Stage.Trans2CoolDown.Entity.ActiveInScene, "he can take it off");
        Hero.ActiveCheckpoint = new Vector3(8, OnFloor, 0);
        Hero.NinjaDiesKillZone();
        Game.Advance(Rebirth + Control);
        Assert.Equal(0, Stage.colT);
        Tap(Keys.W);
        Assert.True(Hero.isTransing);
    }

    [Fact]
    public void A_blocked_checkpoint_lifts_him_onto_what_blocks_it()
    {
        Hero.ActiveCheckpoint = new Vector3(16, OnFloor, 0);
        Hero.NinjaDiesKillZone();
        Scene.Add(new Entity("rock") { Transform = { Position = new Vector3(16, 6.4f, 0) } }.With(new BoxCollider { Size = new Vector2(14, 7.2f) }));
        Game.Advance(Rebirth + Control);
        Assert.InRange(Place.Y, 9, 14);
    }

    [Fact]
    public void Who_dies_before_the_picture_is_there_comes_back_to_the_ground()
    {
        Hero.ActiveCheckpoint = new Vector3(16, OnFloor, 0);
        Hero.NinjaDiesKillZone();
        Game.Advance(1);
        Stage.FadeInDonelv1(1);
        Game.Advance(Rebirth + Control);
        Assert.InRange(Place.Y, 0, 5);
    }

    [Fact]
    public void A_ride_into_rock_ends()
    {
        Put(8, OnFloor);
        Scene.Add(new Entity("rock") { Transform = { Position = new Vector3(13, 8, 0) } }.With(new BoxCollider { Size = new Vector2(2, 12) }));
        var (start, carrier, end) = (Mark(8), Mark(8), Mark(20));
        carrier.MoveAlong([carrier.Position, end.Position], 1);
        Hero.BayToPoint(carrier, end, start);
        Game.Advance(3);
        Assert.Equal((false, true), (Hero.duing, Hero.canFi));

        static Transform Mark(float x) => Scene.Add(new Entity("mark") { Transform = { Position = new Vector3(x, 6, 0) } }.With(new Hook())).Transform;
    }

    [Fact]
    public void From_pond_to_pond_he_goes_on_swimming()
    {
        Stand("water/pond", 8, 1.5f);
        Stand("water/pond", 16, 1.5f);
        Put(11.4f, OnFloor);
        Assert.True(Hero.Swimming);
        Put(12, OnFloor);
        Put(13, OnFloor);
        Assert.True(Hero.Swimming);
        Put(2, OnFloor);
        Assert.False(Hero.Swimming);
    }

    private sealed class Hook : Component
    {
        public void GetCol() { }
    }
}
