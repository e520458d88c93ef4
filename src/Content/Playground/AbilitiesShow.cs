namespace Duskfable.Content;

/// <summary>
/// Shows what one card does. If it only makes something better, the hero does it once without the card. What comes by chance comes at once.
/// </summary>
internal sealed class AbilitiesShow : Component
{
    private const float OpeningSeconds = 2.4f;
    private const float SecondsToRead = 0.8f;
    private const float FirstPlace = 9;
    private const float DashSeconds = 7;
    private const int Strong = 400;
    private const int Weak = 6;

    public AbilitySupport kind;

    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;
    private static AbilityManagerUI Deal => AbilityManagerUI.Instance;

    protected override void Started()
    {
        ShowWords(CardDeck.Of(kind));
        PlaceTargets();
        Run(Show());
    }

    private IEnumerator<Wait> Show()
    {
        yield return Wait.Seconds(OpeningSeconds);
        PlaceHero(FirstPlace);
        Deal.CritRate = 100;
        Deal.CloneHitRate = 1;
        Deal.CloneSpawnRate = 1;
        if (Ground(kind) is { } ground)
            Take(ground);
        if (kind is AbilitySupport.Berserk or AbilitySupport.Kill_Life_Steal)
            Hero.currentHp /= 3;

        if (MakesBetter(kind))
            foreach (var wait in Act())
                yield return wait;
        Take(kind);
        if (kind == AbilitySupport.Head_Shot)
            CharacterStats.Instance.headshotRate = 100;
        yield return Wait.Seconds(SecondsToRead);
        foreach (var wait in Act())
            yield return wait;
        Scene.Load(AbilitiesScene.NameOf((AbilitySupport)(((int)kind + 1) % (int)AbilitySupport.TOTAL)));
    }

    private static void Take(AbilitySupport kind) => Deal.PickPremiumAbility(CardDeck.Of(kind));

    /// <summary>What a card builds on.</summary>
    private static AbilitySupport? Ground(AbilitySupport kind) => kind switch
    {
        AbilitySupport.Clone_Wukong => AbilitySupport.Clone_Normal,
        AbilitySupport.Upgrade_Fire => AbilitySupport.Fire_Bullet,
        AbilitySupport.Upgrade_Poison => AbilitySupport.Poison_Bullet,
        AbilitySupport.Upgrade_Lighting => AbilitySupport.Bolt_Bullet,
        AbilitySupport.Upgrade_Dark => AbilitySupport.Dark_Bullet,
        AbilitySupport.Upgrade_Ice => AbilitySupport.Freeze_Bullet,
        _ => null,
    };

    private static bool MakesBetter(AbilitySupport kind) => kind is >= AbilitySupport.Attack_Speed_Big and <= AbilitySupport.Dash_Damage
        or AbilitySupport.Damage_Reduced or AbilitySupport.Berserk or >= AbilitySupport.Upgrade_Fire;

    private bool NeedsBlows => kind is AbilitySupport.Shield or AbilitySupport.Damage_Reduced or AbilitySupport.Max_Hp;

    // ---- whom he fights ----

    private void PlaceTargets()
    {
        switch (kind)
        {
            case AbilitySupport.Bounce_Wall:
                const float left = 15;
                const float right = 17;
                const float bottom = Meadow.Floor - 1;
                const float top = Meadow.Floor + 5;
                Engine.Maps.Stage.PlaceGround([[new(left, bottom), new(left, top), new(right, top), new(right, bottom)]],
                    Themes.Bamboo, new Bounds(new(left, bottom), new(right, top)));
                Meadow.PlaceDummies(Strong, NeedsBlows, 4);
                break;
            case AbilitySupport.Clone_Normal or AbilitySupport.Clone_Wukong:
                var soldier = Meadow.PlaceEnemy("soldier", Strong, 16).Need<EnemyGround>();
                soldier.speed = soldier.speedCharge = 0;
                break;
            case AbilitySupport.Chilling_Blast or AbilitySupport.Normal_Blast or AbilitySupport.Kill_Life_Steal:
                Meadow.PlaceDummies(Weak, NeedsBlows, 15);
                Meadow.PlaceDummies(Strong, NeedsBlows, 17, 19);
                break;
            case >= AbilitySupport.Dash_Damage and <= AbilitySupport.Dash_Poison or AbilitySupport.Dash_Freeze:
                Meadow.PlaceDummies(Strong, NeedsBlows, 12.5f, 17);
                break;
            default:
                Meadow.PlaceDummies(Strong, NeedsBlows, 15, 18, 21);
                break;
        }
    }

    private static void PlaceHero(float x) => Hero.Transform.Position = new Vector3(x, Meadow.Floor + 1.2f, 0);

    // ---- what he does ----

    private IEnumerable<Wait> Act() => kind switch
    {
        _ when NeedsBlows => Stand(4),
        >= AbilitySupport.Sword_Fire and <= AbilitySupport.Sword_Dark => Stand(5),
        AbilitySupport.Dash_Cooldown => Dash(DashSeconds),
        AbilitySupport.Dash_Damage or AbilitySupport.Dash_Fire or AbilitySupport.Dash_Poison or AbilitySupport.Dash_Freeze => DashAndCut(),
        _ => Throw(3),
    };

    private static IEnumerable<Wait> Stand(float seconds)
    {
        yield return Wait.Seconds(seconds);
    }

    /// <summary>The hero throws as fast as he can.</summary>
    private static IEnumerable<Wait> Throw(float seconds)
    {
        for (var end = Time.Now + seconds; Time.Now < end;)
        {
            Hero.Button_Attack_Press();
            yield return Wait.Frame;
        }
    }

    private static IEnumerable<Wait> Dash(float seconds)
    {
        for (var end = Time.Now + seconds; Time.Now < end;)
        {
            Hero.Button_Dash_press();
            yield return Wait.Frame;
        }
        PlaceHero(FirstPlace);
    }

    private static IEnumerable<Wait> DashAndCut()
    {
        PlaceHero(FirstPlace);
        yield return Wait.Seconds(0.3f);
        Hero.Button_Dash_press();
        yield return Wait.Seconds(1.2f);
        PlaceHero(FirstPlace + 2);
        yield return Wait.Seconds(0.2f);
        Hero.Button_Attack_Press();
        yield return Wait.Seconds(1.6f);
    }

    // ---- what the viewer reads ----

    private static void ShowWords(Ability card)
    {
        var words = Kit.Column(2, Kit.Heading(card.Name), Kit.Words(card.Description, Palette.Mist));
        words.Need<Layout>().Align = TextAlign.Left;
        var slot = AbilityPaper.Slot(112, out var icon);
        icon.Sprite = card.abilityIcon;
        var slip = Kit.Row(28, slot, words).At(Spot.TopLeft, 48, 340).With(new Image { Sprite = Kit.Sprite("screens/chip") });
        slip.Need<Layout>().Padding = (24, 20, 48, 20);
        Scene.Add(Kit.Screen("Words", ScreenLayer.Track, slip));
    }
}
