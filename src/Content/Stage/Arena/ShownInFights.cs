namespace Duskfable.Content;

/// <summary>Fades out while nobody near fights the hero: whoever has fallen in an arena goes back to it without its banner.</summary>
internal sealed class ShownInFights : Component
{
    private const float Seconds = 0.5f;

    protected override void Frame()
    {
        var group = Need<Group>();
        var goal = Audio.Fighting ? 1 : 0;
        if (group.Alpha != goal)
            group.Alpha = MathHelper.Clamp(group.Alpha + (2 * goal - 1) * Time.Delta / Seconds, 0, 1);
    }
}
