namespace Duskfable.Engine.Drawing;

/// <summary>Screen shake: short ones, most of them by number, and one that lasts until it is stopped.</summary>
public partial class CameraRig
{
    /// <summary>World units that the picture leaves its place by at most, however much happens at once.</summary>
    private const float Furthest = 0.7f;
    private const float SwingsASecond = 12;
    private const float SecondsToCalm = 0.3f;

    /// <summary>Strength in world units and length in seconds: thud, light, strong, medium, the same three but long, very light.</summary>
    private static readonly (float Strength, float Seconds)[] Presets =
        [(0.28f, 0.2f), (0.10f, 0.25f), (0.38f, 0.45f), (0.22f, 0.35f), (0.09f, 1.1f), (0.32f, 1.3f), (0.18f, 1.2f), (0.05f, 0.16f)];

    private readonly List<(float Strength, float Seconds, float Left)> _shakes = [];
    private float _lasting, _time;
    private bool _lasts;

    /// <summary>Shakes by the number of a preset, 0 to 7; another number does nothing.</summary>
    public void Shake(int preset)
    {
        if ((uint)preset < Presets.Length)
            Shake(Presets[preset].Strength, Presets[preset].Seconds);
    }

    /// <summary>Shakes by so many world units, fading out over the time.</summary>
    public void Shake(float strength, float seconds) => _shakes.Add((strength, seconds, seconds));

    /// <summary>Shakes until <see cref="StopShake"/>.</summary>
    public void StartShake(float strength = 0.12f) => (_lasting, _lasts) = (strength, true);

    /// <summary>Lets the lasting shake calm down.</summary>
    public void StopShake() => _lasts = false;

    private Vector2 MoveShakes(float seconds)
    {
        if (_shakes.Count == 0 && _lasting <= 0)
            return default;

        _time += seconds;
        if (!_lasts)
            _lasting = _lasting < 0.001f ? 0 : _lasting * MathF.Exp(-4 * seconds / SecondsToCalm);
        var strength = _lasting;
        for (var i = _shakes.Count - 1; i >= 0; i--)
        {
            var shake = _shakes[i];
            var left = shake.Left / shake.Seconds;
            strength += shake.Strength * left * left;
            shake.Left -= seconds;
            if (shake.Left > 0)
                _shakes[i] = shake;
            else
                _shakes.RemoveAt(i);
        }
        strength = MathF.Min(strength, Furthest);
        return new Vector2(Swing(0), Swing(50)) * strength;

        float Swing(float row) => Rng.Noise(_time * SwingsASecond, row) * 2 - 1;
    }
}
