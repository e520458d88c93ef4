namespace Duskfable.Game;

/// <summary>The camera's look-ahead, the point that it follows: before the hero, and up or down when he has stood for a while.</summary>
internal sealed class CameraLead
{
    /// <summary>The view reaches so far up when the hero looks there.</summary>
    private const float Up = 3;
    /// <summary>The view reaches so far down when the hero looks there.</summary>
    private const float Down = -5;
    /// <summary>How much of its way a look up or down makes in a second.</summary>
    private const float LookPace = 2.5f;
    /// <summary>How much of its way the camera's window makes in a second.</summary>
    private const float WindowPace = 2;
    /// <summary>The view sinks to where he will land, and rises again, by so many units a second.</summary>
    private const float LandingPace = 14;
    /// <summary>And so far below him at most, so that he stays in it himself.</summary>
    private const float FarthestLanding = 6;
    /// <summary>He looks as far ahead for ground as he gets in this time.</summary>
    private const float SecondsAhead = 0.25f;

    private readonly NinjaMovementScript _hero;
    private readonly Vector3 _ahead;

    public CameraLead(NinjaMovementScript hero)
    {
        _hero = hero;
        _ahead = hero.camTarget.LocalPosition;
        WindowHeight = hero.winCam.WindowHeight;
        WindowY = hero.winCam.WindowY;
        Smoothness = hero.camRig.Smoothness;
    }

    // ---- the rig as content has set it ----

    public float WindowHeight { get; }
    public float WindowY { get; }
    public float Smoothness { get; }

    /// <summary>The place of the point while the hero faces this side.</summary>
    public Vector3 Ahead(bool looksRight) => looksRight ? _ahead : new Vector3(-_ahead.X, _ahead.Y, 0);
    public Vector3 Above(bool looksRight) => Ahead(looksRight) + new Vector3(0, Up, 0);
    public Vector3 Below(bool looksRight) => Ahead(looksRight) + new Vector3(0, Down, 0);

    public void Step()
    {
        ShowLanding();
        if (_hero.isDieing)
        {
            _hero.camTarget.Position = _hero.diePos;
            return;
        }
        var ahead = Ahead(_hero.PlayerLooksRight);
        var share = NinjaMovementScript.timeToMoveTarget * Time.StepDelta;
        if (_hero.camfixed)
            Frame(ahead, share, 0.15f);
        else if (!_hero.IsGrounded)
            FollowThroughAir(ahead, share);
        else if (_hero.Swimming || _hero.Praying)
            Frame(_hero.Swimming || _hero.PlayerLooksRight ? _hero.zeroUP : Vector3.Zero, share, 0);
        else
            LookAround(ahead);
    }

    /// <summary>A jump shows as much as the rig is set to.</summary>
    public void BeginJump()
    {
        var place = _hero.camTarget.LocalPosition;
        _hero.camTarget.LocalPosition = new Vector3(place.X, _ahead.Y, 0);
        if (_hero.camfixed)
            return;
        var rig = _hero.winCam;
        rig.WindowX = rig.WindowWidth = 0;
        rig.WindowY = WindowY;
        rig.WindowHeight = WindowHeight;
    }

    /// <summary>While he falls, the view is already where he will land: else he would leap from plank to plank without seeing the next one.</summary>
    private void ShowLanding()
    {
        var rig = _hero.camRig;
        var height = IsFalling && rig.Target == _hero.camTarget ? MathF.Min(HeightOverGround(), FarthestLanding) : 0;
        rig.Lower += MathHelper.Clamp(height - rig.Lower, -LandingPace * Time.StepDelta, LandingPace * Time.StepDelta);
    }

    private bool IsFalling => !_hero.IsGrounded && !_hero.isDieing && !_hero.WallTouch && !_hero.Flying && !_hero.Swimming && !_hero.duing
        && _hero.myRigid2D.Velocity.Y < 0;

    /// <summary>Of his feet, over the higher of the grounds below and a little ahead; 0 over an abyss.</summary>
    private float HeightOverGround()
    {
        var feet = _hero.Transform.Position.Flat() - new Vector2(0, NinjaMovementScript.BodySize.Y / 2);
        var ahead = new Vector2(_hero.myRigid2D.Velocity.X * SecondsAhead, 0);
        var height = MathF.Min(Below(feet), Below(feet + ahead));
        return float.IsFinite(height) ? height : 0;

        static float Below(Vector2 place) =>
            Physics.Ray(place, -Vector2.UnitY, 2 * FarthestLanding, NinjaMovementScript.dashLayer) is { Found: true } ground
                ? ground.Distance : float.PositiveInfinity;
    }

    private void FollowThroughAir(Vector3 ahead, float share)
    {
        if (_hero.WallTouch)
            Frame(ahead, share, 0);
        else if (_hero.Flying)
            Frame(Vector3.Zero, share, 0);
        else
            Lead(ahead, share);
    }

    private void LookAround(Vector3 ahead)
    {
        var isPerched = _hero.Sitting || _hero.Treoing;
        var hasStood = Time.Now - _hero.timeTiepDat > (isPerched ? 0.2f : 0.5f);
        var place = !hasStood ? ahead : isPerched ? Below(_hero.PlayerLooksRight) : Above(_hero.PlayerLooksRight);
        Lead(place, LookPace * Time.StepDelta);
    }

    private void Lead(Vector3 place, float share)
    {
        var target = _hero.camTarget;
        target.LocalPosition = Vector3.Lerp(target.LocalPosition, place, MathHelper.Clamp(share, 0, 1));
    }

    private void Frame(Vector3 place, float share, float windowHeight)
    {
        Lead(place, share);
        var rig = _hero.winCam;
        var change = MathHelper.Clamp(WindowPace * Time.StepDelta, 0, 1);
        rig.WindowX = rig.WindowWidth = 0;
        rig.WindowY = MathHelper.Lerp(rig.WindowY, 0, change);
        rig.WindowHeight = MathHelper.Lerp(rig.WindowHeight, windowHeight, change);
    }
}
