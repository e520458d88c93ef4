namespace Duskfable.Game;

/// <summary>Templates of what the hero's abilities bring into a stage.</summary>
[Shell]
public partial class PrefabManager : Component
{
    public static PrefabManager instance;
    public static PrefabManager Instance => instance;

    public Entity boltParticle, boltImpact, darkParticle, darkparticleBeforeHit, burnParticle, poisonParticle, iceParticle;
    public Entity normalBlastParticle, chillingBlastParticle;
    public Entity fireSword, poisonSword, freezeSword, boltSword, darkSword;
    public Entity cloneNormal, cloneWukong;
    public Entity[] spinWheel = [];

    /// <summary>Seconds until the next clone may appear.</summary>
    public float cloneTimer;
    public int currentTotalCloneInScreen;

    protected override void Created() => instance = this;

    public void SpawnBoltParticle(Transform startTransform, Transform endTransform) { }
    public void SpawnChillBlast(Transform target) { }
    public void SpawnNormalBlast(Transform target) { }
    public void SpawnFireEffectParticle(Transform target) { }
    public void SpawnPoisonEffectParticle(Transform target) { }
    public void SpawnDarkBeforeEffectParticle(Transform target) { }
    public void SpawnDarkEffectParticle(Transform target) { }
    public void SpawnIceExplosion(Transform target) { }
    public void SpawnDash(int elemental, Vector2 pos, float angle) { }
    public void SpawnNormalClone(Vector2 pos) { }
    public void SpamWheelSpin() { }
}
