namespace Duskfable.Game;

/// <summary>Weather that never ends: it jumps ahead when the hero leaves it behind.</summary>
public class WeatherLoop : Component
{
    private const float Jump = 90;
    private const float Behind = 46;
    private const float Ahead = 44;

    internal Transform player;

    protected override void Started() => player = Scene.FirstTagged(GameTags.Player)!.Transform;

    protected override void Frame()
    {
        var place = Transform.Position;
        var hero = player.Position.X;
        if (place.X < hero - Behind)
            place.X += Jump;
        if (place.X > hero + Ahead)
            place.X -= Jump;
        if (place != Transform.Position)
            Transform.Position = place;
    }
}
