using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>What a stage has cost him, to weigh it against the others.</summary>
internal sealed partial class Pilot
{
    private readonly List<string> _fellAt = [];
    private int _hits, _lastLife;
    private float _lastHp;
    /// <summary>Seconds of warmth that were left, now and at the coldest moment.</summary>
    private float _warmth = -1, _coldest = -1;
    /// <summary>Where he was last seen alive.</summary>
    private Vector2 _lastPlace;

    /// <summary>One line of JSON.</summary>
    public string Tally => FormattableString.Invariant($$"""{"seconds":{{(_frame - _atBoard) / 50}},"boss":{{_duel / 50}},"hits":{{_hits}},"coldest":{{_coldest:0}},"atFires":{{_atFires / 50}},"lives":{{_fellAt.Count}},"fell":[{{string.Join(',', _fellAt)}}],"arrived":{{(Done ? "true" : "false")}}}""");

    private void Count(MainEventsLog stage)
    {
        if (Hero.currentHp < _lastHp)
            _hits++;
        if (stage.Life < _lastLife && _lastPlace != default)
        {
            _fellAt.Add($"\"{CampaignStage.Locate(Scene.Name, _lastPlace)}{(_warmth is >= 0 and < 0.5f ? " of cold" : "")}\"");
            _passed.IntersectWith(_behind);
        }
        if (Hero is { currentHp: > 0, isDieing: false })
            _lastPlace = Place;
        if (stage is { freezzLevel: true, freezzControl: > 0 })
        {
            _warmth = stage.freezzControl;
            _coldest = _coldest < 0 ? _warmth : MathF.Min(_coldest, _warmth);
        }
        _lastHp = Hero.currentHp;
        _lastLife = stage.Life;
    }
}
