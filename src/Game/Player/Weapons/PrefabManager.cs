namespace Duskfable.Game;

/// <summary>Brings into a stage what the hero's abilities need: effects of elements, swords, clones.</summary>
public class PrefabManager : Component
{
    private const int MostClones = 3;
    private const float SecondsBetweenClones = 1.5f;

    public static PrefabManager Instance { get => field.Alive()!; private set; }

    // ---- templates; effects go back to the pool by themselves, or with whom they hang on ----

    public Entity boltParticle, boltImpact, darkParticle, darkparticleBeforeHit, burnParticle, poisonParticle, iceParticle;
    public Entity normalBlastParticle, chillingBlastParticle;
    public Entity fireSword, poisonSword, freezeSword, boltSword, darkSword;
    public Entity cloneNormal, cloneWukong;
    public Entity[] spinWheel = [];

    /// <summary>Seconds until the next clone may appear.</summary>
    public float cloneTimer;
    public int currentTotalCloneInScreen;

    protected override void Created() => Instance = this;

    /// <summary>Clones end with their stage: a new one begins without any.</summary>
    protected override void Started() => CharacterStats.Instance.numsOfClones = 0;

    protected override void Frame()
    {
        if (cloneTimer > 0)
            cloneTimer -= Time.Delta;
    }

    // ---- effects ----

    /// <summary>Lightning between two things, as long as it is seen.</summary>
    public void SpawnBoltParticle(Transform startTransform, Transform endTransform)
    {
        var beam = Pool.Spawn(boltParticle, startTransform.Position).Need<LineRenderer>();
        (beam.From, beam.To) = (startTransform, endTransform);
    }

    public void SpawnChillBlast(Transform target)
    {
        AudioManager.Instance.PlayChillingBlastAudio();
        Pool.Spawn(chillingBlastParticle, target.Position);
    }

    public void SpawnNormalBlast(Transform target)
    {
        AudioManager.Instance.PlayNormalBlastAudio();
        Pool.Spawn(normalBlastParticle, target.Position);
    }

    public void SpawnFireEffectParticle(Transform target) => SpawnOn(target, burnParticle);
    public void SpawnPoisonEffectParticle(Transform target) => SpawnOn(target, poisonParticle);
    public void SpawnDarkBeforeEffectParticle(Transform target) => SpawnOn(target, darkparticleBeforeHit);
    public void SpawnDarkEffectParticle(Transform target) => Pool.Spawn(darkParticle, target.Position);

    public void SpawnIceExplosion(Transform target)
    {
        AudioManager.Instance.PlayElementalVFX(Elemental_VFX.Freeze);
        SpawnOn(target, iceParticle);
    }

    /// <summary>The effect stays with its target, however large that is drawn.</summary>
    public static void SpawnOn(Transform target, Entity template)
    {
        var effect = Pool.Spawn(template, target.Position).Transform;
        effect.Scale = Vector3.One;
        effect.Attach(target);
        effect.LocalPosition = Vector3.Zero;
    }

    // ---- clones and wheels ----

    /// <summary>Another clone, unless three are there or the last one has just come.</summary>
    public void SpawnNormalClone(Vector2 pos)
    {
        if (currentTotalCloneInScreen >= MostClones || cloneTimer > 0)
            return;
        MainEventsLog.Instance.effController.ToeTuyet(pos.X, pos.Y);
        Pool.Spawn(AbilityManager.Instance.isCloneWukong ? cloneWukong : cloneNormal, pos.Deep(), cloneNormal.Transform.LocalRotation);
        cloneTimer = SecondsBetweenClones;
        currentTotalCloneInScreen++;
    }

    public void SpamWheelSpin() => Pool.Spawn(spinWheel[MapStats.Instance.spinWheelType], Vector3.Zero, Quaternion.Identity);
}
