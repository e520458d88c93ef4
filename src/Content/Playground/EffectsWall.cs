namespace Duskfable.Content;

/// <summary>All that the effects hub can show, side by side and again and again: each can be judged beside the others.</summary>
public sealed class EffectsWall : Component
{
    public const string SceneName = "effects-wall";

    private const int Columns = 9;
    private const float SecondsBetween = 2;

    private readonly List<(Action<Transform> Play, Transform Place)> _effects = [];

    public static void Build()
    {
        var show = EffectsScene.PlaceStage();
        var wall = new EffectsWall();
        foreach (var (board, name, play) in show.Operations)
        {
            if (board != nameof(EffectController) || !IsSeen(name))
                continue;
            var count = wall._effects.Count;
            var place = new Vector3(count % Columns * 3.2f - 12.8f, 15.2f - count / Columns * 2.75f, 0);
            wall._effects.Add((play, Scene.Add(new Entity(name) { Transform = { Position = place } }).Transform));
            Scene.Add(new Entity("Name") { Transform = { Position = place - new Vector3(0, 1.15f, 1) } }
                .With(new TextRenderer { Text = name, Size = 0.32f, Colour = Palette.Cream, Order = 100 }));
        }
        Scene.Add(new Entity("Wall").With(wall));
    }

    protected override void Started() => Run(PlayAll());

    private IEnumerator<Wait> PlayAll()
    {
        while (true)
        {
            foreach (var (play, place) in _effects)
                play(place);
            yield return Wait.Seconds(SecondsBetween);
        }
    }

    /// <summary>It appears at a place.</summary>
    private static bool IsSeen(string name) =>
        typeof(EffectController).GetMethod(name)!.GetParameters() is [{ Name: "x" }, ..] or [{ Name: "p" }] or [{ Name: "pos" }, ..];
}
