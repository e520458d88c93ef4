namespace Duskfable.Game;

/// <summary>Shakes the ground ("rung") when a trap comes down on it.</summary>
public class CaiRung : Component
{
    private const float SeenX = 16;
    private const float SeenY = 9;
    private const float HeardX = 23;

    /// <summary>A thud ("thụp"), a light, a strong and a medium shake, the same ones but long, or none.</summary>
    public enum Style { Thup, RungNhe, RungManh, RungVua, RungNheDai, RungManhDai, RungVuaDai, None }
    /// <summary>One of five rumbles, or a stomp ("uỵch").</summary>
    public enum AudioStyle { None, Style1, Style2, Style3, Style4, Style5, Uych }

    public Style style = Style.RungVua;
    public AudioStyle styleAudio = AudioStyle.Uych;
    public AudioClip? AudClip;
    public float Vol = 0.6f;

    internal Transform hero;
    internal AudioSource? auS;

    protected override void Created() => auS = Rumble.SourceFor(Entity, AudClip, Vol);
    protected override void Started() => hero = NinjaMovementScript.Instance.Transform;

    protected override void TriggerEnter(Collider other)
    {
        if (other.Tag != GameTags.Trap || !IsSeen(other.Transform.Position))
            return;
        if (style != Style.None)
            EffectController.Instance.RungDat((int)style);
        if (styleAudio == AudioStyle.Uych)
            AudioPlus.Instance.AudioDapDat();
        else
            Rumble.Sound((int)styleAudio);
        if (MathF.Abs(Transform.Position.X - hero.Position.X) <= HeardX)
            auS.Alive()?.Play();
    }

    private static bool IsSeen(Vector3 place)
    {
        var camera = NinjaMovementScript.Instance.camRig.Transform.Position;
        return MathF.Abs(place.X - camera.X) <= SeenX && MathF.Abs(place.Y - camera.Y) <= SeenY;
    }
}
