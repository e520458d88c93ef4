namespace Duskfable.Game;

/// <summary>The road through a chapter: its open stages with their stars, one of which is chosen and played.</summary>
public class StageSelect : Component
{
    private const int Locked = -2, Open = -1;

    /// <summary>By stage; those without a scene are still to come.</summary>
    public string[] titles = [];
    public Image[] marks = [];
    public Sprite openMark, closedMark;
    /// <summary>Hangs over the chosen stage.</summary>
    public RectTransform lantern;

    public Label number, title;
    public Image[] stars = [];
    public Sprite found, missing;

    private int _chosen;

    protected override void Started()
    {
        for (var stage = 0; stage < marks.Length; stage++)
        {
            var open = IsOpen(stage);
            marks[stage].Sprite = open ? openMark : closedMark;
            marks[stage].Need<Button>().Usable = open;
        }
        Choose(Newest);
    }

    /// <summary>The last stage that is open.</summary>
    public int Newest => Math.Max(0, Array.FindLastIndex(titles, title => IsOpen(Array.IndexOf(titles, title))));

    public void Choose(int stage)
    {
        _chosen = stage;
        number.Text = $"STAGE {stage + 1}";
        title.Text = titles[stage];
        for (var star = 0; star < stars.Length; star++)
            stars[star].Sprite = star < Progress(stage) ? found : missing;
        lantern.AnchoredPosition = marks[stage].Rect.AnchoredPosition;
    }

    public void Play() => Scene.Load(SceneOf(_chosen));

    private static bool IsOpen(int stage) => SceneLoader.Has(SceneOf(stage)) && Progress(stage) > Locked;
    private static string SceneOf(int stage) => $"b{stage + 1}";

    /// <summary>Without a save, as when the scene is started by itself, everything is open.</summary>
    private static int Progress(int stage) =>
        CloudSaving.Instance.Alive() is { } store && stage < store.levelProgress.Length ? store.levelProgress[stage] : Open;
}
