namespace Duskfable.Content;

/// <summary>The hero is as strong as somebody who has come to a stage by all the others, to try a part of it.</summary>
internal sealed class ComesSteady : Component
{
    public int stage;

    protected override void Created() => (CharacterStats.Instance.playerDMG, CharacterStats.Instance.playerHP) = SteadyHero.At(stage);

    /// <summary>The road has brought all levels, and with them have grown those who wake only now.</summary>
    protected override void Started() => MainEventsLog.Instance.currentTimeCheck = 2;
}
