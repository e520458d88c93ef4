namespace Duskfable.Content;

/// <summary>Golden petals that sink past the cards as long as these lie open.</summary>
internal sealed class FallingPetals : UIParticles
{
    public FallingPetals()
    {
        texture = Kit.Sprite("effects/petal");
        Colour = Palette.Gold;
        loop = true;
        burstCount = 14;
        ratePerSecond = 2;
        shape = EmitShape.Box;
        shapeSize = new Vector2(1800, 900);
        size = (14, 26);
        speed = (4, 16);
        lifetime = (5, 9);
        drag = 0;
        constantVelocity = new Vector2(-26, -44);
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
