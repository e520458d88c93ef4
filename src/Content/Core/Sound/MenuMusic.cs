namespace Duskfable.Content;

/// <summary>The menu has two pieces: each visit begins with the one that the last did not begin with, and whoever stays hears both in turn.</summary>
public sealed class MenuMusic : Component
{
    private const int Rounds = 2;

    public static readonly string[] Pieces = ["menu", "hub"];

    private static int _visits;

    private int _turn;

    public static Entity Build()
    {
        var turn = _visits++ % Pieces.Length;
        return SoundBoards.Interface(Pieces[turn]).With(new MenuMusic { _turn = turn });
    }

    protected override void Started() => Stay();

    public void Next()
    {
        _turn = (_turn + 1) % Pieces.Length;
        AudioManager.Instance.PlayThemeMusic(_turn);
        Stay();
    }

    private void Stay() => CallLater(nameof(Next), Rounds * AudioClip.Get(Pieces[_turn]).Seconds);
}
