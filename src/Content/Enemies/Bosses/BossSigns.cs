namespace Duskfable.Content;

/// <summary>What the screen tells about a boss: the card with his name as he comes in, his great bar, and the bar of his charge over him.</summary>
internal sealed class BossSigns
{
    private const string Folder = "screens/bosses";
    private const int FaceSize = 96;

    private readonly Entity _charge;

    public BossSigns(ArenaBoss boss, BossShow show)
    {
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

    public Entity Build() => Kit.Screen("Boss", ScreenLayer.Hud, Bar, Card, _charge);

    private static Entity Picture(string name) => Kit.Picture($"{Folder}/{name}");

    private static Entity Fill(string name)
    {
        var fill = Picture(name).At(Spot.TopLeft, 124, 58);
        fill.Need<Image>().FillMode = FillMode.FromLeft;
        return fill;
    }
}
