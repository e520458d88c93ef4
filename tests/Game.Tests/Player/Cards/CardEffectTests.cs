using System.Reflection;

namespace Duskfable.Game.Tests.Player.Cards;

/// <summary>What the cards do to the hero.</summary>
public sealed class CardEffectTests : CardPlay
{
    private static CharacterStatsInGame Stats => CharacterStatsInGame.Instance;
    private static AbilityManager Flags => AbilityManager.Instance;
    private static IEnumerable<Ability> AllCards => Deal.abilityList.Concat(Deal.abilityUpgrade);

    [Fact]
    public void Every_kind_is_there_once_with_words_and_an_icon_of_its_own_and_does_something()
    {
        Begin();
        var cards = AllCards.ToArray();
        Assert.All(Enum.GetValues<AbilitySupport>().Except([AbilitySupport.TOTAL]), kind =>
            Assert.True(cards.Count(card => card.abilityName == kind) == 1, $"{kind} needs one entry in data/cards.json"));
        Assert.All(cards, card => Assert.False(cards.Any(other => other != card && other.abilityIcon == card.abilityIcon), $"{card.Name} has another's icon"));
        Assert.All(cards, card => Assert.False(cards.Any(other => other != card && other.Name == card.Name), $"two abilities are called {card.Name}"));
        Assert.Equal(Enum.GetNames<AbilityUpgrade>(), Deal.abilityUpgrade.Select(card => card.abilityName.ToString()["Upgrade_".Length..]));
        Assert.Empty(cards.Where(card => !FitsOnCard(card.Description)).Select(card => card.Description));
        foreach (var card in cards)
        {
            Assert.True(card.weight > 0 && card.Description.Length > 10, card.Name);
            var before = Numbers();
            Deal.PickPremiumAbility(card);
            Assert.True(before != Numbers(), $"{card.Name} changes nothing");
        }
    }

    [Fact]
    public void Numbers_change_as_the_cards_say()
    {
        Begin();
        Changes(AbilitySupport.Attack_Speed_Big, Stats.GetAttackSpeed, before => before * 0.65f);
        Changes(AbilitySupport.Attack_Speed_Small, Stats.GetAttackSpeed, before => before * 0.4f / 0.65f);
        Changes(AbilitySupport.Attack_Small, () => Stats.GetPlayerDamage(), before => MathF.Floor(before * 1.15f));
        Changes(AbilitySupport.Max_Hp, () => NinjaMovementScript.Instance.currentHp, before => before * 1.2f);
        Changes(AbilitySupport.Crit_Big, Stats.GetCritRate, before => before + 10);
        Changes(AbilitySupport.Crit_Small, Stats.GetCritDMG, before => before + 0.2f);
        Changes(AbilitySupport.Damage_Reduced, () => Stats.GetDamageReduced(false), before => before + 0.1f);
        Changes(AbilitySupport.Dash_Cooldown, () => NinjaMovementScript.Instance.DashCoolDown, before => before - 4);
        Changes(AbilitySupport.Kill_Life_Steal, Stats.GietLinhHoiMauRate, before => before + 0.03f);
        Changes(AbilitySupport.Penetrate, () => Flags.maxXuyen, before => before + 1);
        Changes(AbilitySupport.Penetrate, () => Flags.maxXuyen, before => before + 1);
    }

    [Theory]
    [InlineData(KhangBuff.Lua, AbilitySupport.Fire_Bullet, AbilitySupport.Dash_Fire)]
    [InlineData(KhangBuff.Doc, AbilitySupport.Poison_Bullet, AbilitySupport.Dash_Poison)]
    [InlineData(KhangBuff.Set, AbilitySupport.Bolt_Bullet)]
    [InlineData(KhangBuff.Bang, AbilitySupport.Freeze_Bullet, AbilitySupport.Dash_Freeze)]
    [InlineData(KhangBuff.Dark, AbilitySupport.Dark_Bullet)]
    public void An_element_that_the_enemies_resist_does_nothing_once_picked(KhangBuff resisted, params AbilitySupport[] kinds)
    {
        Begin(built: stage => stage.Need<MapBuffManager>().khangBuff = resisted);
        AbilitySupport[] elements =
        [
            AbilitySupport.Fire_Bullet, AbilitySupport.Poison_Bullet, AbilitySupport.Bolt_Bullet, AbilitySupport.Freeze_Bullet,
            AbilitySupport.Dark_Bullet, AbilitySupport.Dash_Fire, AbilitySupport.Dash_Poison, AbilitySupport.Dash_Freeze,
        ];
        foreach (var kind in elements)
        {
            var before = FlagsSet();
            var card = AllCards.First(card => card.abilityName == kind);
            Deal.PickPremiumAbility(card);
            Assert.Equal(kinds.Contains(kind) ? before : before + 1, FlagsSet());
            Assert.DoesNotContain(card, Deal.abilityList);
        }
    }

    [Fact]
    public void Worn_things_bring_their_cards_into_the_stage()
    {
        Begin();
        var profile = CharacterStats.Instance;
        profile.isNhanDuocDanLua = profile.isNhanDuocDanBang = profile.isNhanDuocDanXuyen = true;
        Begin(built: stage => stage.Need<MapBuffManager>().khangBuff = KhangBuff.Lua);
        Assert.Equal((false, true, 2), (Flags.isBulletFire, Flags.isBulletFreeze, Flags.maxXuyen));

        // All three hang among the icons; only the one that can be held more than once is still dealt.
        AbilitySupport[] worn = [AbilitySupport.Freeze_Bullet, AbilitySupport.Fire_Bullet, AbilitySupport.Penetrate];
        Assert.Equal([AbilitySupport.Penetrate], Deal.abilityList.Select(card => card.abilityName).Intersect(worn));
        var second = (RectTransform)Stage.abiCollectCanvas.Child(1).Transform;
        Assert.Equal((3, 72), (Stage.abiCollectCanvas.ChildCount, second.AnchoredPosition.X));
    }

    [Fact]
    public void Who_throws_and_cuts_with_one_element_may_find_its_upgrade_once()
    {
        Begin();
        Deal.PickPremiumAbility(AllCards.First(card => card.abilityName == AbilitySupport.Poison_Bullet));
        Assert.DoesNotContain(Deal.abilityUpgrade[(int)AbilityUpgrade.Poison], Deal.abilityList);
        SwordManager.Instance.SetActiveSpin(Elemental.Poison);
        Deal.CheckAbilityUpgradeAdded();
        Assert.Single(Deal.abilityList, Deal.abilityUpgrade[(int)AbilityUpgrade.Poison]);
        Assert.DoesNotContain(Deal.swordSkill[(int)Elemental.Poison], Deal.abilityList);
    }

    private static void Changes(AbilitySupport kind, Func<float> number, Func<float, float> expected)
    {
        var before = number();
        Deal.PickPremiumAbility(AllCards.First(card => card.abilityName == kind));
        Assert.Equal(expected(before), number(), 0.01f);
    }

    private static bool FitsOnCard(string text)
    {
        var label = Deal.screen.cards[0].descriptionText;
        label.Text = text;
        return label.TextSize.Y <= 2.1f * label.FontSize * label.LineHeight;
    }

    private static int FlagsSet() => typeof(AbilityManager).GetFields().Count(field => field.GetValue(Flags) is true);

    /// <summary>All that a card could change, as text.</summary>
    private static string Numbers()
    {
        object[] things = [Flags, Stats, Deal, CharacterStats.Instance, NinjaMovementScript.Instance];
        // These two count cards, whatever they do.
        string[] counts = [nameof(AbilityManagerUI.totalAbility), nameof(AbilityManagerUI.currentSelectAbilityIndex)];
        return string.Join(",", things.SelectMany(thing => thing.GetType().GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance)
            .Where(field => !field.IsPrivate && field.FieldType.IsPrimitive && !counts.Contains(field.Name)
                && !field.Name.StartsWith("isAdded", StringComparison.Ordinal))
            .Select(field => field.GetValue(thing))));
    }
}
