using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>What a stage has cost him, to weigh it against the others.</summary>
internal sealed partial class Pilot
{
    private readonly List<string> _fellAt = [];
    private int _hits, _lastLife;
    private float _lastHp;
    /// <summary>Where he was last seen alive.</summary>
    private Vector2 _lastPlace;

    /// <summary>One line of JSON.</summary>
    public string Tally => FormattableString.Invariant($$"""{"seconds":{{(_frame - _atBoard) / 50}},"boss":{{_duel / 50}},"hits":{{_hits}},"lives":{{_fellAt.Count}},"fell":[{{string.Join(',', _fellAt)}}],"arrived":{{(Done ? "true" : "false")}}}""");

    private void Count(MainEventsLog stage)
    {
        if (Hero.currentHp < _lastHp)
            _hits++;
        if (stage.Life < _lastLife && _lastPlace != default)
        {
            _fellAt.Add($"\"{CampaignStage.Locate(Scene.Name, _lastPlace)}\"");
            _passed.IntersectWith(_behind);
        }
        if (Hero is { currentHp: > 0, isDieing: false })
            _lastPlace = Place;
        _lastHp = Hero.currentHp;
        _lastLife = stage.Life;
    }
}
