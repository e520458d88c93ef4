namespace Duskfable.Content;

/// <summary>Half beaten the Abbot calls red bells in place of stakes, from the next time that he pounds.</summary>
internal sealed class RedBells : Component
{
    public required Enemy_Bell abbot;

    protected override void Frame()
    {
        if (abbot.animator.Playing != "Smash")
            abbot.isSummonChuongDo = abbot.currentHealth < abbot.maxHealth / 2;
    }
}
