namespace Duskfable.Desktop;

/// <summary>Where the road ends and nothing shows another, he looks for one that he has not been on yet: back, down a hole, up a wall.</summary>
internal sealed partial class Pilot
{
    /// <summary>Frames without a new place after which he is lost, and for which he then tries one way.</summary>
    private const int Lost = 1000, OneTry = 300;
    /// <summary>So many tries lead down, left and right by turns, and as many up, before he goes on as ever.</summary>
    private const int TriesDown = 4, AllTries = 8;

    private readonly HashSet<(int, int)> _been = [];
    private int _lastNew, _search, _lookedRound;
    /// <summary>Each search in vain has led him farther back, so the next one comes later.</summary>
    private int _patience = Lost;

    private void KeepsHisBearings()
    {
        // After a duel or a fall he begins anew.
        var wasBusy = _frame - _lookedRound > Glance || _warmsUp || Nearest(ofArena: true) is not null;
        _lookedRound = _frame;
        var isNew = Hero.IsGrounded && _been.Add(Cell(Place.X, Place.Y));
        if (isNew)
            _patience = Lost;
        if (isNew || wasBusy)
            (_lastNew, _search) = (_frame, 0);
        if (_frame - _lastNew < (_search == 0 ? _patience : OneTry))
            return;
        if (_search == 0)
            _patience *= 2;
        (_lastNew, _search, _landing) = (_frame, (_search + 1) % AllTries, null);
        _way = Onward();
    }

    /// <summary>To the right, unless he is lost.</summary>
    private int Onward()
    {
        _dropsDown = _search is > 0 and <= TriesDown;
        return _search % 2 == 0 ? 1 : -1;
    }
}
