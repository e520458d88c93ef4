namespace Duskfable.Content;

/// <summary>
/// Nobody hears a piece five times running: whoever stays long in a stage, or tries it again and again, hears another one of the same chapter
/// after four rounds. A fight with a boss, and what follows it, are left alone.
/// </summary>
public sealed class Encores(string own, string other) : Component
{
    private const int Most = 4;

    /// <summary>The piece of the last stage, and how often it has begun since somebody came there.</summary>
    private static string _last = "";
    private static int _rounds;

    private string _piece = "";

    /// <summary>What the stage begins with.</summary>
    public string Begin()
    {
        _rounds = _last == own ? _rounds + 1 : 1;
        _last = own;
        return _piece = Turn();
    }

    protected override void Started() => Stay();

    public void Next()
    {
        var band = Entity.Need<ThemeController>();
        if ((band.MainPlaying ? band.AudioSource_Music_Main : band.AudioSource_Music_Phu).Clip?.Name == _piece)
        {
            _rounds++;
            var next = Turn();
            if (next != _piece)
                band.ThemeChangeClipRieng(new(next));
            _piece = next;
        }
        Stay();
    }

    private string Turn() => (_rounds - 1) / Most % 2 == 0 ? own : other;

    private void Stay() => CallLater(nameof(Next), AudioClip.Get(_piece).Seconds);
}
