namespace Duskfable.Content;

/// <summary>The blow before a piece comes out of the forge: hammer, anvil, sparks.</summary>
internal static class Anvil
{
    public static Entity Build(out ForgeHitFx hit)
    {
        hit = new ForgeHitFx
        {
            playOnEnable = false, stageGroup = new Group(),
            audioSource = new AudioSource { RingsOut = true }, impactClip = AudioClip.Get("forge-hammer"), swingClip = AudioClip.Get("forge-swing"),
        };
        hit.sparks = new UISparkBurst { sprite = Kit.Sprite("effects/spark") };
        hit.embers = new UISparkBurst
        {
            sprite = Kit.Sprite("effects/ember"), count = 20, speed = (100, 400), gravity = -150, lifetime = (0.6f, 1.2f), flicker = 0.5f, size = new Vector2(14, 14),
        };
        var stage = Kit.Box("stage", 600, 600).At(Spot.Middle).With(hit.stageGroup).Into(out hit.stage).Holding(
            Light("heat", "effects/glow", 620, Palette.Ember).Into(out hit.anvilHeat),
            Kit.Picture("screens/anvil", 420, 236).At(Spot.Middle, 0, -70).Into(out hit.anvil),
            Light("wave", "effects/ring", 420, Palette.Gold).Into(out hit.shockwave),
            Light("flash", "effects/glow", 460, Palette.Moon).Into(out hit.flash),
            Light("star", "effects/burst", 420, Palette.Moon).Into(out hit.starFlash),
            Kit.Box("hammer", 1, 1).At(Spot.Middle, 300, 60).Into(out hit.hammer)
                .Holding(Kit.Picture("screens/hammer", 360, 169).At(Spot.Middle, -180, 74)),
            Kit.Box("sparks", 1, 1).At(Spot.Middle, 0, 30).With(hit.sparks), Kit.Box("embers", 1, 1).At(Spot.Middle, 0, 30).With(hit.embers));
        return Kit.Box("blow").Filling().With(new Group(), hit.audioSource, hit).Hidden().Holding(
            Kit.Box("dark").Filling().With(new Image { Colour = new Color(Palette.Backdrop, 0f) }).Into(out hit.background),
            stage,
            Kit.Box("white").Filling().With(new Image()).Into(out hit.screenFlash));

        static Entity Light(string name, string picture, float size, Color colour) =>
            Kit.Box(name, size, size).At(Spot.Middle, 0, 30).With(new Image { Sprite = Kit.Sprite(picture), Colour = colour });
    }
}
