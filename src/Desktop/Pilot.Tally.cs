using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>What a stage has cost him, to weigh it against the others.</summary>
internal sealed partial class Pilot
{
    private int _hits, _falls, _lastLife;
    private float _lastHp;

    /// <summary>One line of JSON.</summary>
    public string Tally => FormattableString.Invariant($$"""{"seconds":{{_frame / 50}},"hits":{{_hits}},"lives":{{_falls}},"arrived":{{(Done ? "true" : "false")}}}""");

    private void Count(MainEventsLog stage)
    {
        if (Hero.currentHp < _lastHp)
            _hits++;
        if (stage.Life < _lastLife)
        {
            _falls++;
            _passed.IntersectWith(_behind);
        }
        _lastHp = Hero.currentHp;
        _lastLife = stage.Life;
    }
}
