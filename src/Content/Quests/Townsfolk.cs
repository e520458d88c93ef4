namespace Duskfable.Content;

/// <summary>
/// The people of the quests, each under the name of his drawing: "people/suzu". On a map one sets whose quest he speaks for (QId,
/// actorId); without a quest he only stands there and breathes.
/// </summary>
internal static class Townsfolk
{
    private const string Art = "people";
    private const int BehindHero = WorldOrder.Behind + 3;
    private const float SignHeight = 0.95f;
    private const float BubbleHeight = 0.15f;

    private static readonly Lazy<Dictionary<string, NpcIdleLook>> Looks = new(() => DataFiles.Read<Dictionary<string, NpcIdleLook>>("npc-idle"));

    public static void Register()
    {
        foreach (var picture in Pictures.Names(Art))
            // People by the road have a life of their own.
            if (!Prefabs.Has(picture))
                Prefabs.Register(picture, new Villager(Path.GetFileName(picture)).Build);
        Prefabs.Register("people/far-voice", () => ThingKit
            .Zone("far voice", 2, 2.5f, new QuestNPC { QId = 0, actorId = "", triggerCooldown = 3 }, new FarVoice(), new QuestNames())
            .Holding(ThingKit.Place("bubble", 0, 3).With(new DialogueBubbleAnchor())));
    }

    public static Entity Person(string figure, int quest = 0, string actor = "")
    {
        var body = Figure(figure);
        var height = body.Need<SpriteRenderer>().Sprite!.Size.Y;
        var npc = new QuestNPC { QId = quest, actorId = actor };
        var above = ThingKit.Place("signs", 0, height + SignHeight);
        var signs = new QuestMarkerPresenter
        {
            markerAnchor = above.Transform, availableMarkerTemplate = Sign("errand-new"), turnInMarkerTemplate = Sign("errand-done"),
        };
        return ThingKit.Zone(figure, 3, 2.5f, npc, signs, new QuestNames()).Holding(body, above,
            ThingKit.Place("bubble", 0, height + BubbleHeight).With(new DialogueBubbleAnchor()));
    }

    /// <summary>Somebody who only stands there, or a lamp.</summary>
    public static Entity Figure(string figure)
    {
        var body = ThingKit.Picture(figure, order: BehindHero, folder: Art);
        return Looks.Value.TryGetValue(figure, out var look) ? body.With(new NpcIdle { look = look }) : body;
    }

    private static Entity Sign(string picture) => new Entity(picture) { Active = false }
        .With(new SpriteRenderer { Sprite = Pictures.Find("screens/" + picture), Order = WorldOrder.Front }, new Hover());

    private sealed record Villager(string Figure)
    {
        public Entity Build() => Looks.Value.ContainsKey(Figure) ? Person(Figure) : Townsfolk.Figure(Figure);
    }
}
