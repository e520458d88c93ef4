namespace Duskfable.Content;

/// <summary>Turns the water of a pond into ink: it is black, and reflects next to nothing.</summary>
public sealed class InkSurface : Component
{
    protected override void Started()
    {
        Dip("water-body", "ink-body");
        Dip("water-top", "ink-top");
    }

    private void Dip(string water, string ink) => Entity.Find(water)!.Need<SpriteRenderer>().Sprite = ThingKit.Sprite(ink, "gorge-road");
}
