namespace Duskfable.Content;

/// <summary>Plays an animator's clips one after another.</summary>
public sealed class ClipParade : Component
{
    private const float SecondsEach = 1.6f;
    private const float BlendSeconds = 0.12f;

    /// <summary>What everybody can do who fights on two legs.</summary>
    public static readonly string[] Fights =
        ["idle", "walk", "run", "attack", "idle", "attack2", "hurt", "daze", "death", "idle", "attack3", "death2"];

    public string[] clips = [];

    /// <summary>Stands a figure there that shows what it can do.</summary>
    public static Entity Place(string figure, float x, float y, params string[] clips) =>
        Scene.Add(ThingKit.Place(figure, x, y).With(new Puppet(figure), new Animator(), new ClipParade { clips = clips }));

    protected override void Started() => Run(Parade());

    private IEnumerator<Wait> Parade()
    {
        var animator = Need<Animator>();
        for (var i = 0; ; i = (i + 1) % clips.Length)
        {
            animator.CrossFade(clips[i], BlendSeconds);
            yield return Wait.Seconds(SecondsEach);
        }
    }
}
