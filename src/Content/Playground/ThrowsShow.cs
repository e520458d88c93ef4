namespace Duskfable.Content;

/// <summary>Throws every weapon in every pattern, then shows the elements and their swords.</summary>
public sealed class ThrowsShow : Component
{
    private const float OpeningSeconds = 2.6f;
    private const float SecondsBetweenThrows = 0.4f;

    private static PlayerShoot Throws => PlayerShoot.Instance;
    private static AbilityManager Cards => AbilityManager.Instance;
    private static PrefabManager Effects => PrefabManager.Instance;

    protected override void Started() => Run(Show());

    private static IEnumerator<Wait> Show()
    {
        yield return Wait.Seconds(OpeningSeconds);
        var men = Scene.All<StrawMan>();
        while (true)
        {
            for (Throws.weaponType = 0; Throws.weaponType < Throws.bulletPrefab.Length; Throws.weaponType++)
            {
                Cards.maxXuyen = Throws.weaponType % 2 == 0 ? 1 : 3;
                for (var pattern = 0; pattern < 3; pattern++)
                {
                    Cards.isThreeDirection = pattern == 2;
                    Cards.isDoubleBullet = pattern == 1;
                    Throw();
                    yield return Wait.Seconds(SecondsBetweenThrows);
                }
            }
            Throws.weaponType = (int)WEAPON_TYPE.Shuriken;
            Cards.isThreeDirection = false;
            Cards.isDoubleBullet = false;
            Cards.isRicochet = true;
            Throw();
            yield return Wait.Seconds(2 * SecondsBetweenThrows);
            Cards.isRicochet = false;

            ShowElements(men);
            yield return Wait.Seconds(1);
            Throws.CalculateBlastChilling(men[0].Transform);
            Throws.CalculateBlastNormal(men[3].Transform);
            yield return Wait.Seconds(1);
            ShowSwords(men);
            yield return Wait.Seconds(2);
        }
    }

    private static void Throw()
    {
        var hero = NinjaMovementScript.Instance;
        hero.AnimatorController.Set("Fi");
        Throws.Attack2(hero.FiPos.Position);
    }

    private static void ShowElements(StrawMan[] men)
    {
        Effects.SpawnFireEffectParticle(men[0].Transform);
        Effects.SpawnPoisonEffectParticle(men[1].Transform);
        Effects.SpawnIceExplosion(men[2].Transform);
        Effects.SpawnDarkBeforeEffectParticle(men[3].Transform);
        Effects.SpawnBoltParticle(men[0].Transform, men[2].Transform);
    }

    private static void ShowSwords(StrawMan[] men)
    {
        Entity[] swords = [Effects.fireSword, Effects.boltSword, Effects.freezeSword, Effects.poisonSword, Effects.darkSword];
        for (var i = 0; i < swords.Length; i++)
        {
            var sword = Pool.Spawn(swords[i], new Vector3(4 + 2.4f * i, 6.5f + i % 2, 0), Quaternion.Identity);
            sword.Need<Sword>().target = men[i % men.Length].Transform;
        }
    }
}
