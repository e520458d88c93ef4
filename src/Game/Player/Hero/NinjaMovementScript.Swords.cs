namespace Duskfable.Game;

/// <summary>Swords of the elements that fly at enemies near him, while he holds their cards.</summary>
public partial class NinjaMovementScript
{
    /// <summary>Seconds from one sword of an element to its next, and from one element's sword to another's.</summary>
    private const float SwordRestSeconds = 5, SwordGapSeconds = 0.15f;
    /// <summary>Swords fly at enemies no farther than this.</summary>
    private const float SwordSight = 13;
    /// <summary>Above his middle, in units: there the swords come from.</summary>
    private const float SwordHeight = 2;

    /// <summary>Seconds until the next sword of each element may fly, and until any of them may.</summary>
    public float swordFireTimer = 3, swordBoltTimer = 3, swordDarkTimer = 3, swordFreezeTimer = 3, swordPoisonTimer = 3, spawmSwordTimer = 0.5f;
    internal Transform? swordTarget;

    private Vector3 SwordPlace => Transform.Position + new Vector3(0, SwordHeight, 0);

    /// <summary>Sends the next sword out if one is due; when several are, the elements come in this order.</summary>
    public void FindEnemySpawn()
    {
        if (spawmSwordTimer > 0)
            return;
        var cards = AbilityManager.Instance;
        if (cards.isSwordFire && swordFireTimer <= 0)
            SendSword(PrefabManager.Instance.fireSword, ref swordFireTimer);
        else if (cards.isSwordBolt && swordBoltTimer <= 0)
            SendSword(PrefabManager.Instance.boltSword, ref swordBoltTimer);
        else if (cards.isSwordDark && swordDarkTimer <= 0)
            SendSword(PrefabManager.Instance.darkSword, ref swordDarkTimer);
        else if (cards.isSwordFreeze && swordFreezeTimer <= 0)
            SendSword(PrefabManager.Instance.freezeSword, ref swordFreezeTimer);
        else if (cards.isSwordPoison && swordPoisonTimer <= 0)
            SendSword(PrefabManager.Instance.poisonSword, ref swordPoisonTimer);
    }

    /// <summary>Looks for the nearest enemy that a sword could reach; when there is none, the target stays as it was.</summary>
    public void FindEnemy() => swordTarget = Nearest.Enemy(SwordPlace.Flat(), SwordSight, enemyLayer, dashLayer) ?? swordTarget;

    private void SendSword(Entity template, ref float timer)
    {
        FindEnemy();
        if (swordTarget.Alive() is not { } target)
            return;
        var looksRight = Vector3.DistanceSquared(ModelObj.Angles, RightEulerAngles) < 1e-10f;
        var turn = looksRight ? Quaternion.Identity : Quaternion.CreateFromYawPitchRoll(MathF.PI, 0, 0);
        Pool.Spawn(template, SwordPlace with { Z = 0 }, turn).Need<Sword>().target = target;
        timer = SwordRestSeconds;
        spawmSwordTimer = SwordGapSeconds;
        swordTarget = null;
    }

    private void CountSwordTimers(float seconds)
    {
        CountDown(ref swordFireTimer);
        CountDown(ref swordBoltTimer);
        CountDown(ref swordDarkTimer);
        CountDown(ref swordFreezeTimer);
        CountDown(ref swordPoisonTimer);
        CountDown(ref spawmSwordTimer);

        void CountDown(ref float timer)
        {
            if (timer > 0)
                timer -= seconds;
        }
    }
}
