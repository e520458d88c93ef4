namespace Duskfable.Game;

/// <summary>How it leans into its turns, and what it is heard to do.</summary>
public partial class Pet2Companion3D
{
    private const float PitchPerUnit = -8;
    private const float SteepestPitch = 25;
    private const float BankPerDegree = -0.8f;

    /// <summary>What leans; the child "Model" when nothing is set.</summary>
    internal Transform? modelT;
    /// <summary>Plays the clips below by their names.</summary>
    public Animator? legacyAnimation;
    /// <summary>Is told the number "PetMode".</summary>
    internal Animator? animator;
    public string flapAnim = "Flap", soarAnim = "Soar", idleAnim = "Idle";
    public float animSpeed = 1.2f;
    /// <summary>It never leans.</summary>
    [OnMap] public bool flatFly;
    /// <summary>How fast it leans, and how far in a turn, in degrees.</summary>
    public float modelTiltLerp = 1.75f, maxBankAngle = 18;

    public AudioSource? sfxSource;
    public AudioClip[] flyClips = [];
    public AudioClip? takeoffClip, attackClip, attackStartClip;
    /// <summary>The chance of each sound, from 0, never, to 1, always.</summary>
    public float attackStartSfxChance = 0.75f, flySfxChance = 0.25f, takeoffSfxChance = 0.8f, attackSfxChance = 0.85f;
    /// <summary>Seconds between two tries to cry in flight, and of silence after any sound.</summary>
    public Vector2 flySfxIntervalRange = new(3.5f, 7);
    public float sfxMinGap = 0.1f;

    private Quaternion _lastRot;
    private float _sfxLockTimer, _flySfxTimer;
    private bool _wasPerching, _hasCried;

    private void Tilt()
    {
        if (modelT == null)
            return;
        var isFlat = flatFly || mode == PetMode.Landing;
        var turned = MathF.IEEERemainder(Transform.Angles.Y - Rotations.ToAngles(_lastRot).Y, 360);
        var pitch = isFlat ? 0 : Math.Clamp((_wayPoint.Y - Transform.Position.Y) * PitchPerUnit, -SteepestPitch, SteepestPitch);
        var bank = isFlat ? 0 : Math.Clamp(turned * BankPerDegree, -maxBankAngle, maxBankAngle);
        var now = modelT.LocalAngles;
        modelT.LocalAngles = new Vector3(EaseAngle(now.X, pitch, modelTiltLerp), now.Y, EaseAngle(now.Z, bank, modelTiltLerp * 0.9f));
        _lastRot = Transform.Rotation;
    }

    private static float EaseAngle(float from, float to, float rate) => from + MathF.IEEERemainder(to - from, 360) * Math.Clamp(rate * Time.Delta, 0, 1);

    private void MakeSounds()
    {
        if (_sfxLockTimer > 0)
            _sfxLockTimer -= Time.Delta;
        if (_wasPerching && !IsPerching)
            PlayMaybe(takeoffClip, takeoffSfxChance);
        _wasPerching = IsPerching;
        if (IsPerching || _buffReturning || mode == PetMode.Attack)
        {
            if (_flySfxTimer < 0.2f)
                _flySfxTimer = NextFlightSound();
            return;
        }
        _flySfxTimer -= Time.Delta;
        if (_flySfxTimer > 0)
            return;
        _flySfxTimer = NextFlightSound();
        if (flyClips.Length > 0)
            PlayMaybe(Picker.Any(flyClips), flySfxChance);
    }

    private float NextFlightSound()
    {
        var least = MathF.Max(flySfxIntervalRange.X, 0.1f);
        return Rng.Float(least, MathF.Max(flySfxIntervalRange.X, flySfxIntervalRange.Y));
    }

    private void PlayMaybe(AudioClip? clip, float chance)
    {
        if (clip is null || sfxSource == null || Rng.Float(0, 1) > Math.Clamp(chance, 0, 1) || _sfxLockTimer > 0 || sfxSource.Playing)
            return;
        sfxSource.PlayOnce(clip);
        _sfxLockTimer = MathF.Max(sfxMinGap, 0) + MathF.Max(clip.Seconds, 0.01f);
    }
}
