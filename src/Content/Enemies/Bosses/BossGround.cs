namespace Duskfable.Content;

/// <summary>
/// A stretch of a stage's map on which a boss is fought, from its floor up. A barrier at its right end holds until he has fallen. Put a
/// passage with a gate before it, and the way out behind it.
/// </summary>
public sealed class BossGround : Component, IAfterLoad
{
    /// <summary>Who waits here, by his figure: "bell-abbot".</summary>
    public string boss = "";
    /// <summary>Stands open when he has fallen. Without one his end is that of the stage.</summary>
    public Entity? gate;
    /// <summary>What he and the hero say by turns when he has presented himself, parted by "|". Of all of them only the hound does.</summary>
    public string talk = "";

    /// <summary>What a quest must have changed before he is as the fields below say; without one he always is.</summary>
    public string objectId = "";
    /// <summary>The skills that are left to him. None means all.</summary>
    public CamChuySkill[] skillList = [];
    /// <summary>Seconds that he needs to put down his shield; 0 means as long as ever.</summary>
    public float boKhienDelay;
    /// <summary>Seconds from one time that he ploughs with it to the next; 0 means as ever.</summary>
    public float LenKhienCooldown;

    public Vector2 Size { get; set; } = new(32, 14);

    /// <summary>The boss grounds on the maps of the stage that is being built.</summary>
    internal static List<BossGround> Drawn { get; } = [];

    private BossShow Show => Array.Find(BossArena.All, show => show.Figure == boss)
        ?? throw new InvalidOperationException($"No boss is called \"{boss}\". There are {string.Join(", ", BossArena.All.Select(show => show.Figure))}.");

    internal static Entity Build() => new Entity("boss").With(new BossGround());

    void IAfterLoad.AfterLoad()
    {
        _ = Show;
        Drawn.Add(this);
        if (objectId.Length > 0)
            QuestNames.ExpectChange(objectId);
    }

    /// <summary>The last shrine on the way to him deals an ability.</summary>
    protected override void Started()
    {
        var before = Scene.All<Checkpoint>(withInactive: true).Where(shrine => shrine.Transform.Position.X < Transform.Position.X - Size.X / 2);
        if (before.MaxBy(shrine => shrine.Transform.Position.X) is { } last)
            last.dealsCards = true;
    }

    internal void Open()
    {
        var show = Show;
        var corner = Transform.Position.Flat() - Size / 2;
        var his = BossArena.Open(show, corner, Size.X, gate);
        if (talk.Length > 0)
            ArenaKit.LetTalk(show.Info.name, talk.Split('|'));
        var change = new Entity("change").With(new BossChange { boss = his, skillList = skillList, boKhienDelay = boKhienDelay, LenKhienCooldown = LenKhienCooldown });
        Scene.Add(objectId.Length == 0 ? change
            : new Entity("quest's change").With(new QuestWorldObject { objectId = objectId, target = change, defaultActive = false }).Holding(change.Hidden()));
    }
}
