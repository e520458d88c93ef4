namespace Duskfable.Content;

/// <summary>Golden petals that sink past the cards as long as these lie open.</summary>
internal sealed class FallingPetals : UIParticles
{
    public FallingPetals()
    {
        texture = Kit.Sprite("effects/petal");
        Colour = Palette.Gold;
        (loop, burstCount, ratePerSecond) = (true, 14, 2);
        (shape, shapeSize) = (EmitShape.Box, new Vector2(1800, 900));
        (size, speed, lifetime) = ((14, 26), (4, 16), (5, 9));
        (drag, constantVelocity) = (0, new Vector2(-26, -44));
        // They open, sink and fade.
        sizeOverLifetime = life => MathF.Min(1, 10 * life);
        fadeOutFrom = 0.7f;
    }

    protected override void Enabled()
    {
        base.Enabled();
        Stop(clear: true);
        Play();
    }
}
