namespace Duskfable.Content;

/// <summary>People of the quests, by the names of their drawings: they stand, breathe, and talk to whoever comes near.</summary>
internal static class Townsfolk
{
    private const int BehindHero = WorldOrder.Behind + 3;
    private const float SignHeight = 0.95f, BubbleHeight = 0.15f;

    private static readonly Lazy<Dictionary<string, NpcIdleLook>> Looks = new(() => DataFiles.Read<Dictionary<string, NpcIdleLook>>("npc-idle"));

    public static Entity Person(string figure, int quest, string actor)
    {
        var body = Figure(figure);
        var height = body.Need<SpriteRenderer>().Sprite!.Size.Y;
        var npc = new QuestNPC { QId = quest, actorId = actor };
        var signs = new QuestMarkerPresenter { questNpc = npc, availableMarker = Sign("errand-new"), turnInMarker = Sign("errand-done") };
        return ThingKit.Zone(actor, 3, 2.5f, npc, signs).Holding(body,
            ThingKit.Place("signs", 0, height + SignHeight).Holding(signs.availableMarker, signs.turnInMarker),
            ThingKit.Place("bubble", 0, height + BubbleHeight).With(new DialogueBubbleAnchor()));
    }

    public static Entity Figure(string figure) =>
        ThingKit.Picture(figure, order: BehindHero, folder: "people").With(new NpcIdle { look = Looks.Value[figure] });

    private static Entity Sign(string picture) => new Entity(picture) { Active = false }
        .With(new SpriteRenderer { Sprite = Pictures.Find("screens/" + picture), Order = WorldOrder.Front }, new Hover());
}
