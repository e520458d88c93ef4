namespace Duskfable.Content;

/// <summary>The hero is as strong as somebody who has come to a stage by all the others, to try a part of it.</summary>
internal sealed class ComesSteady : Component
{
    public int stage;

    protected override void Created() => (CharacterStats.Instance.playerDMG, CharacterStats.Instance.playerHP) = SteadyHero.At(stage);
}
