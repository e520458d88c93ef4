namespace Duskfable.Game;

/// <summary>Weather that never ends: it jumps ahead when the hero leaves it behind.</summary>
public class WeatherLoop : Component
{
    private const float Jump = 90;
    private const float Behind = 46;
    private const float Ahead = 44;

    internal Transform hero;

    protected override void Started() => hero = Scene.FirstTagged(GameTags.Player)!.Transform;

    protected override void Frame()
    {
        var place = Transform.Position;
        var x = hero.Position.X;
        if (place.X < x - Behind)
            place.X += Jump;
        if (place.X > x + Ahead)
            place.X -= Jump;
        if (place != Transform.Position)
            Transform.Position = place;
    }
}
