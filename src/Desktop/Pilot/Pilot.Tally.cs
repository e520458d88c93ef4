using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>What a stage has cost him, to weigh it against the others.</summary>
internal sealed partial class Pilot
{
    /// <summary>Frames without a blow that are worth a word.</summary>
    private const int Lull = 600;

    private readonly List<string> _fellAt = [];
    private int _lastLife;
    private float _lastHp;
    /// <summary>Seconds of warmth that were left, now and at the coldest moment.</summary>
    private float _warmth = -1, _coldest = -1;
    /// <summary>Where he was last seen alive.</summary>
    private Vector2 _lastPlace;
    /// <summary>Frames of play since the last blow, given or taken, or the last hunt, and the most there were.</summary>
    private int _quiet, _longestQuiet;
    private Vector2 _quietFrom, _longestFrom, _longestTo;
    private readonly List<string> _lulls = [];
    private float _looked;
    private int _fallen;

    public int Hits { get; private set; }
    /// <summary>The hits together, in lives.</summary>
    public float Loss { get; private set; }
    /// <summary>Where he lost each life.</summary>
    public IReadOnlyList<string> FellAt => _fellAt;

    /// <summary>The longest stretch of play without a blow given or taken, and with nothing after him.</summary>
    public int QuietSeconds => _longestQuiet / 50;
    public string QuietPlace => _longestQuiet == 0 ? "" : $"{Locate(_longestFrom)} to {Locate(_longestTo)}";

    /// <summary>One line of JSON.</summary>
    public string Tally => FormattableString.Invariant($$"""{"seconds":{{(_frame - _atBoard) / 50}},"boss":{{_duel / 50}},"hits":{{Hits}},"quiet":{{QuietSeconds}},"quietAt":"{{QuietPlace}}","lulls":[{{List(_lulls)}}],"coldest":{{_coldest:0}},"atFires":{{_atFires / 50}},"lives":{{_fellAt.Count}},"fell":[{{List(_fellAt)}}],"arrived":{{(Done ? "true" : "false")}}}""");

    private static string List(IEnumerable<string> texts) => string.Join(',', texts.Select(text => $"\"{text}\""));

    private static string Locate(Vector2 place) => CampaignStage.Locate(Scene.Name, place);

    private void Count(MainEventsLog stage)
    {
        var isStruck = Hero.currentHp < _lastHp;
        if (isStruck)
        {
            Hits++;
            Loss += (_lastHp - Math.Max(0, Hero.currentHp)) / CharacterStatsInGame.Instance.GetMaxHP();
        }
        if (stage.Life < _lastLife && _lastPlace != default)
        {
            _fellAt.Add($"{Locate(_lastPlace)}{(_warmth is >= 0 and < 0.5f ? " of cold" : "")}");
            _passed.IntersectWith(_behind);
            _been.Clear();
        }
        if (Hero is { currentHp: > 0, isDieing: false })
            _lastPlace = Place;
        Listen(stage, isStruck);
        if (stage is { freezzLevel: true, freezzControl: > 0 })
        {
            _warmth = stage.freezzControl;
            _coldest = _coldest < 0 ? _warmth : MathF.Min(_coldest, _warmth);
        }
        _lastHp = Hero.currentHp;
        _lastLife = stage.Life;
    }

    /// <summary>Boards and talks are no part of a lull, and nobody has one who is hunted.</summary>
    private void Listen(MainEventsLog stage, bool isStruck)
    {
        if (isStruck | Strikes() || IsHunted())
        {
            if (_quiet > Lull)
                _lulls.Add($"{_quiet / 50} s, {Locate(_quietFrom)} to {Locate(_lastPlace)}");
            _quiet = 0;
        }
        else if (!stage.HasControl || _lastPlace == default)
            return;
        else if (_quiet++ == 0)
            _quietFrom = _lastPlace;
        else if (_quiet > _longestQuiet)
            (_longestQuiet, _longestFrom, _longestTo) = (_quiet, _quietFrom, _lastPlace);
        _looked = Time.Now;
    }

    /// <summary>Hounds or a ball of snow are after him.</summary>
    private static bool IsHunted()
    {
        const float sight = 16;
        return Array.Exists(Seen.All<Pack>(), pack => pack.Runs)
            || Array.Exists(Seen.All<Snowball>(), snow => !snow.isHarmless && snow.Way * (Place.X - snow.Transform.Position.X) is > 0 and < sight);
    }

    /// <summary>Somebody was struck since he last looked; some say so only by falling.</summary>
    private bool Strikes()
    {
        var strikes = Array.Exists(Seen.All<EnemyBase>(), enemy => enemy.struckTime > _looked);
        var fallen = Seen.All<EnemyStinger>().Count(insect => insect.EnemyDead) + Seen.All<Marksman>().Count(marksman => !marksman.alive);
        strikes |= fallen > _fallen;
        _fallen = fallen;
        return strikes;
    }
}
