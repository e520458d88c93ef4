namespace Duskfable.Content.Playground;

/// <summary>Plays an animator's clips one after another.</summary>
public sealed class ClipParade : Component
{
    private const float SecondsEach = 1.6f, BlendSeconds = 0.12f;

    public string[] clips = [];

    protected override void Started() => Run(Parade());

    private IEnumerator<Wait> Parade()
    {
        var animator = Need<Animator>();
        for (int i = 0; ; i = (i + 1) % clips.Length)
        {
            animator.CrossFade(clips[i], BlendSeconds);
            yield return Wait.Seconds(SecondsEach);
        }
    }
}
