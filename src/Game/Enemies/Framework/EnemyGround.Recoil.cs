namespace Duskfable.Game;

/// <summary>How the hero's parry throws it back ("văng"); only those with a shield answer it.</summary>
public partial class EnemyGround
{
    private const float PushDelay = 0.05f;
    private const float RecoilMargin = 0.5f;

    internal float vangingTime;
    /// <summary>An enemy nearer than this to the border behind it reels on the spot.</summary>
    public float bienDo = 3;

    protected void Recoil(float seconds, float force)
    {
        if (BVed || EnemyDead)
            return;
        vanging = true;
        vangingTime = Time.Now + seconds;
        anim.Set("Vanging", true);
        anim.Set("BatRa");
        myRigid!.Velocity = Vector2.Zero;
        Run(PushBack(force));
    }

    /// <summary>Each step while it reels: it stays on its ground, and stands again when its time is over.</summary>
    protected void KeepFooting()
    {
        if (!vanging || vangingTime <= 0)
            return;
        var place = Transform.Position;
        // On a post there is no room for both margins.
        Transform.Position = place with { X = MathF.Max(boOutL.X + RecoilMargin, MathF.Min(place.X, boOutR.X - RecoilMargin)) };
        if (Time.Now <= vangingTime)
            return;
        vangingTime = 0;
        vanging = false;
        anim.Set("Vanging", false);
    }

    private IEnumerator<Wait> PushBack(float force)
    {
        yield return Wait.Seconds(PushDelay);
        if (!EnemyDead && HasRoomToReel)
            myRigid!.AddForce(-dir * force);
    }

    /// <summary>Not at either end of its ground, and far enough from the one behind it.</summary>
    private bool HasRoomToReel => Place.X > boOutL.X + RecoilMargin && Place.X < boOutR.X - RecoilMargin
        && MathF.Abs(Place.X - (LooksLeft ? boOutR : boOutL).X) >= bienDo;
}
