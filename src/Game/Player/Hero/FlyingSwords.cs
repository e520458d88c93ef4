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
    public float Gap { get; private set; } = 0.5f;
    public Transform? Target { get; private set; }

    public void CountDown(float seconds)
    {
        for (var i = 0; i < _rests.Length; i++)
            if (_rests[i] > 0)
                _rests[i] -= seconds;
        if (Gap > 0)
            Gap -= seconds;
    }

    /// <summary>Sends the next one out, if an enemy is near.</summary>
    public void Step()
    {
        if (Gap > 0)
            return;
        foreach (var element in Order)
            if (_rests[(int)element] <= 0 && IsOwned(element))
            {
                Send(element);
                return;
            }
    }

    /// <summary>The nearest enemy in sight.</summary>
    public void FindEnemy() =>
        Target = Nearest.Enemy(hero.Transform.Position.Flat() + new Vector2(0, Height), Sight, hero.enemyLayer, hero.dashLayer);

    private void Send(Elemental element)
    {
        FindEnemy();
        if (Target.Alive() is not { } target)
            return;
        var looksRight = Vector3.DistanceSquared(hero.ModelObj.Angles, hero.RightEulerAngles) < 1e-10f;
        var turn = looksRight ? Quaternion.Identity : Quaternion.CreateFromYawPitchRoll(MathF.PI, 0, 0);
        var place = hero.Transform.Position;
        var sword = Pool.Spawn(TemplateOf(element), new Vector3(place.X, place.Y + Height, 0), turn);
        sword.Need<Sword>().target = target;
        _rests[(int)element] = RestSeconds;
        Gap = GapSeconds;
        Target = null;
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
