using Duskfable.Content.Screens;

namespace Duskfable.Content;

/// <summary>What only the eye gets: views that stand still, leaves on the wind, and somebody who is not what he seems.</summary>
internal static class Sights
{
    private const int Order = 32;

    public static void Register()
    {
        Prefabs.Register("sights/still-view", () => new Entity("still view") { Tag = GameTags.FixC, Layer = GameLayers.HeroZone }.With(new BoxCollider { Size = new Vector2(8, 6), Trigger = true }));
        Prefabs.Register("sights/leaves", () => new Entity("leaves").With(new WeatherLoop(),
            new ParticleSystem { Look = Looks.Leaves with { Area = new Vector2(90, 1), Life = (5, 8), Gravity = 1.2f }, Rate = 14, Loop = true, Warm = true, Order = Pieces.Front }));
        Prefabs.Register("sights/challenge", Challenge);
    }

    /// <summary>A traveller counts down and is gone; whoever he was stands in his place. The map says who ("HienObj").</summary>
    private static Entity Challenge()
    {
        var (count, fight) = (Kit.Title("").At(Spot.Middle, 0, 160).Hidden(), Kit.Title("Fight!").At(Spot.Middle, 0, 160).Hidden());
        var traveller = Things.Picture("trader", order: Pieces.Behind + 3);
        var change = new HideShowObjectBoss { AnObj = null, HienEffect = Prefabs.Get("enemies/spawn"), countdownText = count.Need<Label>(), fightText = fight.Need<Label>(), extraNPC = traveller };
        var challenge = new Entity("challenge");
        return challenge.With(change).Holding(traveller, Kit.Screen("Countdown", Order, count, fight),
            new Entity("trigger") { Layer = GameLayers.Zone }.With(Pieces.Reach(1, 4, -2.5f), new TriggerAction { type = TriggerAction.TypeAction.SendMessage, Target = challenge, message = nameof(HideShowObjectBoss.StartCountDown) }));
    }
}
