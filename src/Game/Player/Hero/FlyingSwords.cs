namespace Duskfable.Game;

/// <summary>Swords of the elements that fly at enemies near the hero, while he holds their cards.</summary>
internal sealed class FlyingSwords(NinjaMovementScript hero)
{
    /// <summary>Seconds from one sword of an element to its next.</summary>
    private const float RestSeconds = 5;
    /// <summary>Seconds from one element's sword to another's.</summary>
    private const float GapSeconds = 0.15f;
    /// <summary>Swords fly at enemies no farther than this.</summary>
    private const float Sight = 13;
    /// <summary>Above his middle, in units: there the swords come from.</summary>
    private const float Height = 2;

    /// <summary>Whose turn it is when several are ready.</summary>
    private static readonly Elemental[] Order = [Elemental.Fire, Elemental.Bolt, Elemental.Dark, Elemental.Freeze, Elemental.Poison];

    /// <summary>What is left of each element's rest, in seconds.</summary>
    private readonly float[] _rests = [3, 3, 3, 3, 3];

    /// <summary>What is left until any sword may fly, in seconds.</summary>
    private float _gap = 0.5f;

    public void CountDown(float seconds)
    {
        for (var i = 0; i < _rests.Length; i++)
            if (_rests[i] > 0)
                _rests[i] -= seconds;
        if (_gap > 0)
            _gap -= seconds;
    }

    /// <summary>Sends the next one out, if an enemy is near.</summary>
    public void Step()
    {
        if (_gap > 0)
            return;
        foreach (var element in Order)
            if (_rests[(int)element] <= 0 && IsOwned(element))
            {
                Send(element);
                return;
            }
    }

    private void Send(Elemental element)
    {
        var place = hero.Transform.Position + new Vector3(0, Height, 0);
        if (Nearest.Enemy(place.Flat(), Sight, NinjaMovementScript.enemyLayer, NinjaMovementScript.dashLayer) is not { } target)
            return;
        var looksRight = Vector3.DistanceSquared(hero.ModelObj.Angles, hero.RightEulerAngles) < 1e-10f;
        var turn = looksRight ? Quaternion.Identity : Quaternion.CreateFromYawPitchRoll(MathF.PI, 0, 0);
        var sword = Pool.Spawn(TemplateOf(element), place with { Z = 0 }, turn);
        sword.Need<Sword>().target = target;
        _rests[(int)element] = RestSeconds;
        _gap = GapSeconds;
    }

    private static bool IsOwned(Elemental element)
    {
        var cards = AbilityManager.Instance;
        return element switch
        {
            Elemental.Fire => cards.isSwordFire,
            Elemental.Bolt => cards.isSwordBolt,
            Elemental.Dark => cards.isSwordDark,
            Elemental.Freeze => cards.isSwordFreeze,
            _ => cards.isSwordPoison,
        };
    }

    private static Entity TemplateOf(Elemental element)
    {
        var swords = PrefabManager.Instance;
        return element switch
        {
            Elemental.Fire => swords.fireSword,
            Elemental.Bolt => swords.boltSword,
            Elemental.Dark => swords.darkSword,
            Elemental.Freeze => swords.freezeSword,
            _ => swords.poisonSword,
        };
    }
}
