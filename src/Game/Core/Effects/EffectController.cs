namespace Duskfable.Game;

/// <summary>
/// The one place through which a stage shows hits, splashes, pickups and explosions. Each effect stands ready in the scene
/// and is moved to where it is needed; only bursts that fall into one moment get copies.
/// </summary>
public partial class EffectController : SoundBoard
{
    public static EffectController Instance { get => field.Alive()!; private set; }

    /// <summary>The hero's protective ring.</summary>
    public VongBaoVe? vongBaoVe;
    /// <summary>The panel that says that a level was won.</summary>
    public Entity? LevelUpUI;

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        AudioS = Need<AudioSource>();
        timeToPlaySound = Time.Now;
        shakeCam = NinjaMovementScript.Instance?.camRig.Alive() ?? Scene.First<CameraRig>();
    }

    private static void PlayAt(ParticleSystem effect, Vector3 place)
    {
        if (effect == null)
            return;
        effect.Transform.Position = place;
        effect.Play();
    }

    private static void PlayAt(ParticleSystem effect, float x, float y) => PlayAt(effect, new Vector3(x, y, 0));

    /// <summary>A copy that plays by itself and then goes away.</summary>
    private static Entity? PlayCopy(ParticleSystem effect, Vector3 place, float seconds)
    {
        if (effect == null)
            return null;

        var copy = Scene.Copy(effect.Entity, place, effect.Transform.Rotation);
        copy.Need<ParticleSystem>().Play();
        copy.Destroy(seconds);
        return copy;
    }
}
