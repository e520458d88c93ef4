namespace Duskfable.Game;

/// <summary>
/// A bird that flies freely around the hero, also in depth. It sits down on his head when he rests, dashes at enemies near him, and brings him
/// a buff from time to time; when he dies it waits at his checkpoint. Whatever comes first in its step keeps it from the rest.
/// </summary>
public partial class Pet2Companion3D : Component, ITravels
{
    /// <summary>What it flies around: the hero.</summary>
    internal Transform? anchor;
    [OnMap] public bool canMove = true;
    /// <summary>It thinks only in every so many steps.</summary>
    public int updateDivisor = 1;

    private int _frameCounter;

    private static NinjaMovementScript? Hero => NinjaMovementScript.Instance;

    protected override void Started()
    {
        modelT ??= Entity.Find("Model")?.Transform;
        if (Hero is { } hero)
        {
            anchor = hero.Transform;
            perchTransform = hero.DauPos;
            prePerchTransform = hero.DauPrePos;
        }
        if (anchor == null)
            return;
        _speed = minSpeed;
        _lastRot = Transform.Rotation;
        _anchorLastPos = anchor.Position;
        _buffReturnTimer = buffReturnInterval;
        if (buffOnceOnStart && buffType != PetBuffType.None)
        {
            GiveBuff();
            _buffReturnTimer = 0;
        }
        Flap();
        Wander();
        _flySfxTimer = NextFlightSound();
    }

    protected override void PhysicsStep()
    {
        if (anchor == null)
            return;
        if (canMove && ++_frameCounter % Math.Max(updateDivisor, 1) == 0)
            Live();
        Tilt();
    }

    private void Live()
    {
        MakeSounds();
        if (WaitsForHero())
            return;
        if (buffType != PetBuffType.None && Hero is not { isDieing: true } && BringsBuff())
            return;
        if (enableAttack && Attacks())
            return;
        if (!Perches())
            Roam();
    }
}
