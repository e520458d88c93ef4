namespace Duskfable.Content;

/// <summary>What the screen tells about a boss: the card with his name as he comes in, his great bar, and the bar of his charge over him.</summary>
internal sealed class BossSigns
{
    private const string Folder = "screens/bosses";
    private const int FaceSize = 96;
    /// <summary>Who has fallen comes back further away, and walks to the arena without the boss's bar.</summary>
    private const float Away = 32;
    private const float WishAbove = 0.6f;

    private readonly ArenaBoss _boss;
    private readonly Entity _charge;

    public BossSigns(ArenaBoss boss, BossShow show)
    {
        _boss = boss;
        Card = NameCard.Build(show);

        Entity fill = Fill("bar-fill"), lost = Fill("bar-lost");
        boss.thanhMauToBoss = fill.Need<Image>();
        Bar = Picture("bar").At(Spot.Bottom, 0, 24).With(new LostHealth { fill = boss.thanhMauToBoss, lost = lost.Need<Image>() }, StageSounds.Sting("boss-enter")).Hidden()
            .Holding(Kit.Picture($"{Folder}/{show.Face}", FaceSize).At(Spot.TopLeft, 17, 15), lost, fill, Kit.Heading(show.Info.name).At(Spot.TopLeft, 132, 0));

        var rope = Picture("charge-fill").At(Spot.TopLeft);
        boss.skillChargeBar = rope.Need<Image>();
        boss.skillChargeBar.FillMode = FillMode.FromLeft;
        _charge = boss.SkillChargeBarObject = Picture("charge").With(new OverHead { owner = boss.crownPoint }).Hidden().Holding(rope);
    }

    public Entity Bar { get; }
    public Entity Card { get; }

    public Entity Build()
    {
        var screen = Kit.Screen("Boss", ScreenLayer.Hud,
            Kit.Box("health").Filling().Holding(Bar).With(new Group(), new ShownWhile { holds = IsFaced }), Card, _charge);
        return _boss.Get<AfterFight>() is { } talk ? screen.Holding(Wish(talk)) : screen;
    }

    /// <summary>Nobody gets by who hasn't heard the beaten boss: so one sees that he has something to say, and where he sits.</summary>
    private static Entity Wish(AfterFight talk)
    {
        var sign = Kit.Picture("screens/errand-new").With(
            new OverHead { owner = talk.bossAvaAfterFightTransform, above = new Vector2(0, talk.seatedHeight + WishAbove), staysInSight = true });
        return Kit.Box("wish").Filling().Holding(sign)
            .With(new Group(), new ShownWhile { holds = () => talk.bossAfterFight.Active && talk.bossDialogueCollider2D.Running });
    }

    /// <summary>A board about the hero's last fall has its purse where the bar is, and a newcomer's first fall is explained there.</summary>
    private bool IsFaced() => !MainEventsLog.Instance.HoiSinhCanvas.Active && !FirstFall.IsShown && NinjaMovementScript.Instance is { } hero
        && MathF.Abs(hero.Transform.Position.X - _boss.Transform.Position.X) < Away;

    private static Entity Picture(string name) => Kit.Picture($"{Folder}/{name}");

    private static Entity Fill(string name)
    {
        var fill = Picture(name).At(Spot.TopLeft, 124, 58);
        fill.Need<Image>().FillMode = FillMode.FromLeft;
        return fill;
    }
}
