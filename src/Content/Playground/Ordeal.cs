namespace Duskfable.Content;

/// <summary>A sign that does to the hero what it says when he asks for it.</summary>
internal sealed class Ordeal : ActionProp
{
    /// <summary>Everything that can happen to him.</summary>
    public static readonly (string Word, Action<NinjaMovementScript, Vector2> Harm)[] All =
    [
        ("a blow", (hero, from) => hero.NinjaTakeDamage(20, from, null, false)),
        ("a fall", (hero, from) => hero.NinjaTakeDamage(20, from, null, true)),
        ("a hammer", (hero, from) => hero.NgaNguaManh(from.Deep())),
        ("a trap", (hero, from) => hero.NinjaBiTrapDam(from.Deep())),
        ("a blast", (hero, _) => hero.NinjaBiNo()),
        ("a limp", (hero, _) => hero.NinjaHurt()),
        ("jaws", (hero, _) => hero.TrapHold(1.5f)),
        ("claws", (hero, from) => hero.NinjaBiVo(from.Deep())),
        ("a spear", (hero, _) => hero.NinjaBiXien(9999)),
        ("an arrow", (hero, _) => hero.NinjaBiBan()),
        ("poison", (hero, _) => hero.NinjaBiDinhDoc()),
        ("ice", (hero, _) => hero.NinjaBiDongBang()),
        ("fire", (hero, _) => hero.NinjaBiChay()),
        ("the abyss", (hero, _) => hero.NinjaDiesKillZone()),
        ("the end", (hero, _) => hero.NinjaTakeDamageOneHit()),
        ("a shield", (hero, _) => hero.AnBV()),
        ("a ring", (hero, _) => hero.shieldXoay.Active = true),
        ("health", (hero, _) => hero.NinjaLifeSteal(1)),
    ];

    /// <summary>How his throws can fly; each sign gives its card, or takes it away again.</summary>
    public static readonly (string Word, Action<NinjaMovementScript, Vector2> Harm)[] Throws =
    [
        ("two", (_, _) => Cards.isDoubleBullet ^= true),
        ("a fan", (_, _) => Cards.isThreeDirection ^= true),
        ("again", (_, _) => Cards.isMultiShot ^= true),
        ("through", (_, _) => Cards.maxXuyen = Cards.maxXuyen == 1 ? 4 : 1),
        ("man to man", (_, _) => Cards.isRicochet ^= true),
        ("off walls", (_, _) => Cards.isBounceWall ^= true),
        ("new blade", (_, _) => Weapon.weaponType = (Weapon.weaponType + 1) % Weapon.bulletPrefab.Length),
    ];

    private const int Lives = 3;

    private static AbilityManager Cards => AbilityManager.Instance;
    private static PlayerShoot Weapon => PlayerShoot.Instance;

    public Action<NinjaMovementScript, Vector2> harm = null!;

    /// <summary>It comes from ahead of him. What it may cost him he gets first.</summary>
    public void ActiveNow()
    {
        if (Stage.Life <= Lives)
            Stage.AnMau();
        var hero = NinjaMovementScript.Instance;
        harm(hero, hero.meleePos.Position.Flat());
    }
}
