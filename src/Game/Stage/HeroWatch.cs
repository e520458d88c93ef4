namespace Duskfable.Game;

/// <summary>Tells things that sleep while the hero is far away where he is. Only the way along the stage counts.</summary>
public static class HeroWatch
{
    /// <summary>Traps work when the hero is no farther than this.</summary>
    public const float Awake = 35;
    /// <summary>Traps are heard when the hero is no farther than this.</summary>
    public const float Heard = 20;

    public static bool IsNear(Transform thing, float reach = Awake) =>
        NinjaMovementScript.Instance is { } hero && MathF.Abs(thing.Position.X - hero.Transform.Position.X) <= reach;

    /// <summary>For a sound that goes on and on: it plays only where he hears it.</summary>
    public static void PlayNear(AudioSource sound)
    {
        var near = IsNear(sound.Transform, Heard);
        if (near == sound.Playing)
            return;
        if (near)
            sound.Play();
        else
            sound.Stop();
    }
}
