namespace Duskfable.Content;

/// <summary>
/// What a blow does to the picture of a figure, while its body goes on by its own rules: it stands still for a moment (hit stop), trembles,
/// is thrown back and swings home. Whom the blow has killed it carries off.
/// </summary>
internal sealed class Jolt : Component
{
    private const float HomeSeconds = 0.12f;
    private const float TrembleLength = 0.07f;
    /// <summary>Out of step with any frame rate, or it would be seen on one side only.</summary>
    private const float TremblesASecond = 22;
    private const float Farthest = 3;
    private const float FlightSpeed = 9;
    private const float RiseSpeed = 4;
    private const float Gravity = 27;
    private const float SlideLeft = 0.86f;
    /// <summary>How much of his speed a wall gives back.</summary>
    private const float Bounce = 0.35f;
    /// <summary>Whoever lies reaches so far ahead of his feet.</summary>
    private const float Length = 1.3f;
    /// <summary>So high above its feet a body would meet a wall.</summary>
    private const float Chest = 1;
    /// <summary>So high above its feet the search for the ground below begins.</summary>
    private const float Knee = 0.6f;

    public Puppet figure = null!;

    private Vector2 _place, _speed;
    private float _held, _part, _recoil;
    private bool _trembles, _flies, _lies;

    private Vector2 Feet => figure.Transform.Position.Flat();

    /// <summary>The one who strikes: his blade stands in the enemy for a moment.</summary>
    public void Strike(float seconds) => Hold(seconds, 0, trembles: false);

    /// <summary>The one who is struck. Afterwards the picture is thrown back by so much, to the side of the sign.</summary>
    public void Suffer(float seconds, float recoil) => Hold(seconds, recoil, trembles: true);

    /// <summary>Struck dead: after the moment he flies to that side, up to a wall and down to the ground, and lies there.</summary>
    public void FlyOff(float seconds, int side)
    {
        Hold(seconds, 0, trembles: true);
        _flies = true;
        _speed = new Vector2(side * FlightSpeed, RiseSpeed);
    }

    protected override void Disabled()
    {
        if (_flies)
            Lean(0);
        _flies = _lies = false;
        _held = figure.AsidePart = _part = 0;
    }

    protected override void LateFrame()
    {
        if (_part <= 0 || Time.Delta == 0)
            return;
        // Who dies or goes through a door in this moment leaves no picture behind.
        if (!_flies && Vector2.Distance(Feet, _place) > Farthest)
            _held = _part = 0;
        var shown = _place;
        if (_held > 0)
        {
            _held -= Time.Delta;
            if (_trembles)
                shown.X += _held * TremblesASecond % 1 < 0.5f ? TrembleLength : -TrembleLength;
            if (_held <= 0)
                _place.X += _recoil;
        }
        else if (_flies)
            shown = Fly(Time.Delta);
        else
            _part = Math.Max(0, _part - Time.Delta / HomeSeconds);
        figure.Aside = shown;
        figure.AsidePart = _part * _part * (3 - 2 * _part);
    }

    private void Hold(float seconds, float recoil, bool trembles)
    {
        if (_flies)
            return;
        // Struck again on the way home, it stands where it is seen.
        _place = _part > 0 ? Vector2.Lerp(Feet, figure.Aside, figure.AsidePart) : Feet;
        _held = seconds;
        _recoil = recoil;
        _trembles = trembles;
        _part = 1;
        figure.Hold(seconds);
    }

    private Vector2 Fly(float seconds)
    {
        if (Physics.Ray(_place + new Vector2(0, Chest), new Vector2(_speed.X, 0), Length, GameLayers.Ground).Found)
            _speed.X *= -Bounce;
        if (_lies)
            _speed.X *= SlideLeft;
        else
            _speed.Y -= Gravity * seconds;
        _place += _speed * seconds;
        if (_speed.Y > 0)
            return _place;
        // He slides down a slope, too, and over an edge he falls again.
        var ground = Physics.Ray(_place + new Vector2(0, Knee), -Vector2.UnitY, _lies ? 2 * Knee : Knee, GameLayers.Ground);
        _lies = ground.Found;
        if (_lies)
        {
            _place.Y = ground.Point.Y;
            _speed.Y = 0;
            Lean(MathHelper.ToDegrees(MathF.Atan2(-ground.Normal.X, ground.Normal.Y)));
        }
        return _place;
    }

    /// <summary>Whoever lies on a slope lies along it.</summary>
    private void Lean(float degrees)
    {
        var angles = figure.Transform.LocalAngles;
        figure.Transform.LocalAngles = angles with { Z = angles.Y == 0 ? degrees : -degrees };
    }
}
