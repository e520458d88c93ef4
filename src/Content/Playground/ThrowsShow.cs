namespace Duskfable.Content.Playground;

/// <summary>Throws every weapon in every pattern, then shows the elements and their swords.</summary>
public sealed class ThrowsShow : Component
{
    private const float OpeningSeconds = 2.6f, SecondsBetweenThrows = 0.4f;

    protected override void Started() => Run(Show());

    private IEnumerator<Wait> Show()
    {
        yield return Wait.Seconds(OpeningSeconds);
        var (throws, cards) = (PlayerShoot.Instance, AbilityManager.Instance);
        while (true)
        {
            for (throws.weaponType = 0; throws.weaponType < throws.bulletPrefab.Length; throws.weaponType++)
            {
                cards.maxXuyen = throws.weaponType % 2 == 0 ? 1 : 3;
                for (var pattern = 0; pattern < 3; pattern++)
                {
                    (cards.isThreeDirection, cards.isDoubleBullet) = (pattern == 2, pattern == 1);
                    Throw();
                    yield return Wait.Seconds(SecondsBetweenThrows);
                }
            }
            throws.weaponType = (int)WEAPON_TYPE.Shuriken;
            (cards.isThreeDirection, cards.isDoubleBullet, cards.isRicochet) = (false, false, true);
            Throw();
            yield return Wait.Seconds(2 * SecondsBetweenThrows);
            cards.isRicochet = false;

            var men = Scene.All<StrawMan>();
            var effects = PrefabManager.Instance;
            effects.SpawnFireEffectParticle(men[0].Transform);
            effects.SpawnPoisonEffectParticle(men[1].Transform);
            effects.SpawnIceExplosion(men[2].Transform);
            effects.SpawnDarkBeforeEffectParticle(men[3].Transform);
            effects.SpawnBoltParticle(men[0].Transform, men[2].Transform);
            yield return Wait.Seconds(1);
            throws.CalculateBlastChilling(men[0].Transform);
            throws.CalculateBlastNormal(men[3].Transform);
            yield return Wait.Seconds(1);

            var swords = (Entity[])[effects.fireSword, effects.boltSword, effects.freezeSword, effects.poisonSword, effects.darkSword];
            for (var i = 0; i < swords.Length; i++)
            {
                var sword = Pool.Spawn(swords[i], new Vector3(4 + 2.4f * i, 6.5f + i % 2, 0), Quaternion.Identity);
                sword.Need<Sword>().target = men[i % men.Length].Transform;
            }
            yield return Wait.Seconds(2);
        }
    }

    private static void Throw()
    {
        var hero = NinjaMovementScript.Instance;
        hero.AnimatorController.Set("Fi");
        PlayerShoot.Instance.Attack2(hero.FiPos.Position);
    }
}
