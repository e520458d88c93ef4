using Duskfable.Content.Cards;

namespace Duskfable.Content.Playground;

/// <summary>Takes the next card, throws, dashes, slashes, and goes back to his place.</summary>
internal sealed class CharmsShow : Component
{
    private static readonly Vector3 Start = new(9, Meadow.Floor + 1.2f, 0);

    private const float OpeningSeconds = 2.4f, ActSeconds = 0.6f;

    protected override void Started() => Run(Show());

    private static IEnumerator<Wait> Show()
    {
        yield return Wait.Seconds(OpeningSeconds);
        var hero = NinjaMovementScript.Instance;
        foreach (var card in CardDeck.Cards.abilityList.Concat(CardDeck.Upgrades.abilityList))
        {
            AbilityManagerUI.instance.PickPremiumAbility(card);
            yield return Wait.Seconds(ActSeconds);
            hero.Button_Attack_Press();
            yield return Wait.Seconds(ActSeconds);
            hero.Button_Dash_press();
            yield return Wait.Seconds(ActSeconds);
            hero.Button_Attack_Press();
            yield return Wait.Seconds(ActSeconds);
            hero.Transform.Position = Start;
        }
    }
}
