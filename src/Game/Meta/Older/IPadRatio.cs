namespace Duskfable.Game.Older;

/// <summary>Makes something smaller on a screen that is nearly square.</summary>
public class IPadRatio : Component
{
    private const float Squarish = 1.58f;

    protected override void Started()
    {
        if (Camera.Main!.Aspect <= Squarish)
            Transform.Scale = new Vector3(0.9f, 0.9f, 1.5f);
    }
}
