namespace Duskfable.Game;

/// <summary>What stands for itself in classes of its own, and the names by which others know what is in there.</summary>
public partial class NinjaMovementScript
{
    private readonly HeroKeys _keys;
    private Squeeze _squeeze;
    private CameraLead _lead;
    private bool _wantsPause;

    public NinjaMovementScript() => _keys = new HeroKeys(this);

    /// <summary>The round button asks beside an open hint, too, while the stage goes on.</summary>
    public void AskForPause() => _wantsPause = true;

    /// <summary>
    /// What he has run into in this frame, such as an offer or the way out, goes before his rest. Nor does he rest while a deal, a board, a death
    /// or the gate has taken control: to resume from there would give it back.
    /// </summary>
    protected override void LateFrame()
    {
        if (_wantsPause && Stage.HasControl && !StageTime.StandsStill)
            Stage.Pause();
        _wantsPause = false;
    }

    // ---- the point that the camera follows ----

    public float horiOrigin => _lead.Smoothness;

    private void FollowHero(bool follow) => camRig.FollowX = camRig.FollowY = follow;
}
