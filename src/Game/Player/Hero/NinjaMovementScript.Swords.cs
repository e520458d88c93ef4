namespace Duskfable.Game;

/// <summary>Swords of the elements that fly at enemies near him, while he holds their cards.</summary>
public partial class NinjaMovementScript
{
    private const float SwordSeconds = 5, SwordGap = 0.15f, SwordReach = 13;

    public float swordFireTimer = 3, swordBoltTimer = 3, swordPoisonTimer = 3, swordDarkTimer = 3, swordFreezeTimer = 3;
    public float spawmSwordTimer = 0.5f;
    public Transform? swordTarget;

    private readonly List<Collider> _swordTargets = [];

    public void FindEnemySpawn()
    {
        if (spawmSwordTimer > 0)
            return;
        var cards = AbilityManager.Instance;
        var swords = PrefabManager.instance;
        _ = Fly(cards.isSwordFire, ref swordFireTimer, swords.fireSword)
            || Fly(cards.isSwordBolt, ref swordBoltTimer, swords.boltSword)
            || Fly(cards.isSwordDark, ref swordDarkTimer, swords.darkSword)
            || Fly(cards.isSwordFreeze, ref swordFreezeTimer, swords.freezeSword)
            || Fly(cards.isSwordPoison, ref swordPoisonTimer, swords.poisonSword);
    }

    /// <summary>True when it is this element's turn, whether or not an enemy is near.</summary>
    private bool Fly(bool owned, ref float timer, Entity template)
    {
        if (!owned || timer > 0)
            return false;
        FindEnemy();
        if (swordTarget.Alive() is not { } target)
            return true;
        var looksRight = Vector3.DistanceSquared(ModelObj.Angles, RightEulerAngles) < 1e-10f;
        var turn = looksRight ? Quaternion.Identity : Quaternion.CreateFromYawPitchRoll(MathF.PI, 0, 0);
        var sword = Pool.Spawn(template, new Vector3(Transform.Position.X, Transform.Position.Y + 2, 0), turn);
        sword.Need<Sword>().target = target;
        timer = SwordSeconds;
        swordTarget = null;
        spawmSwordTimer = SwordGap;
        return true;
    }

    /// <summary>The nearest enemy in sight.</summary>
    public void FindEnemy()
    {
        var from = Transform.Position.Flat() + new Vector2(0, 2);
        var nearest = (float)(1L << 31);
        Physics.CircleAll(from, SwordReach, _swordTargets, enemyLayer);
        foreach (var collider in _swordTargets)
        {
            var place = collider.Transform.Position.Flat();
            var distance = Vector2.Distance(from, place);
            if (collider.Tag != GameTags.Enemy || distance > nearest || Physics.Line(from, place, dashLayer).Found)
                continue;
            nearest = distance;
            swordTarget = collider.Transform;
        }
    }

    private void CountSwordTimers()
    {
        var delta = Time.Delta;
        if (swordFireTimer > 0)
            swordFireTimer -= delta;
        if (swordBoltTimer > 0)
            swordBoltTimer -= delta;
        if (swordPoisonTimer > 0)
            swordPoisonTimer -= delta;
        if (swordDarkTimer > 0)
            swordDarkTimer -= delta;
        if (swordFreezeTimer > 0)
            swordFreezeTimer -= delta;
        if (spawmSwordTimer > 0)
            spawmSwordTimer -= delta;
    }
}
