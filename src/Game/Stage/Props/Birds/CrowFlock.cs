namespace Duskfable.Game;

/// <summary>A flock of crows and the part of the sky where it roams.</summary>
public class CrowFlock : Component
{
    public Entity crow;
    public int count = 6;
    /// <summary>Width and height of the sky above this place that is theirs.</summary>
    public float width = 12, height = 5, above = 7;

    public readonly List<Crow> crows = [];

    protected override void Started() => SetCount(count);

    public void SetCount(int wanted)
    {
        count = wanted;
        while (crows.Count > wanted)
        {
            crows[^1].Entity.Destroy();
            crows.RemoveAt(crows.Count - 1);
        }
        while (crows.Count < wanted)
        {
            var bird = Scene.Copy(crow, AnyPlace().Deep()).Need<Crow>();
            bird.flock = this;
            crows.Add(bird);
        }
    }

    public Vector2 AnyPlace() =>
        Transform.Position.Flat() + new Vector2(Rng.Float(-width, width) / 2, above + Rng.Float(-height, height) / 2);
}
