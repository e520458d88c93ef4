namespace Duskfable.Game;

/// <summary>The point that the camera follows: ahead of him, and up or down when he has stood for a while.</summary>
public partial class NinjaMovementScript
{
    private const float LookUp = 3, LookDown = -5;

    private void PlaceCameraPresets()
    {
        var (x, y, z) = camTarget.LocalPosition;
        camTargetStartPos = new Vector3(x, y, z);
        camTargetStartUpPos = new Vector3(x, y + LookUp, z);
        camTargetStartDownPos = new Vector3(x, y + LookDown, z);
        camTargetStartIventPos = new Vector3(-x, y, 0);
        camTargetStartIventUpPos = new Vector3(-x, y + LookUp, 0);
        camTargetStartIventDownPos = new Vector3(-x, y + LookDown, 0);
        (winHOrigin, winYOrigin, horiOrigin) = (winCam.WindowHeight, winCam.WindowY, camRig.Smoothness);
    }

    private void MoveCameraTarget()
    {
        if (isDieing)
        {
            camTarget.Position = diePos;
            return;
        }
        var rest = PlayerLooksRight ? camTargetStartPos : camTargetStartIventPos;
        var slow = timeToMoveTarget * Time.StepDelta;
        var looking = 2.5f * Time.StepDelta;

        if (camfixed)
            Frame(rest, slow, 0.15f);
        else if (!IsGrounded)
        {
            if (WallTouch)
                Frame(rest, slow, 0);
            else if (Flying)
                Frame(Vector3.Zero, slow, 0);
            else
                LeadCamera(rest, slow);
        }
        else if (Swimming || Praying)
            Frame(Swimming || PlayerLooksRight ? zeroUP : Vector3.Zero, slow, 0);
        else if (Sitting || Treoing)
            LeadCamera(StoodFor(0.2f) ? PlayerLooksRight ? camTargetStartDownPos : camTargetStartIventDownPos : rest, looking);
        else
            LeadCamera(StoodFor(0.5f) ? PlayerLooksRight ? camTargetStartUpPos : camTargetStartIventUpPos : rest, looking);
    }

    private bool StoodFor(float seconds) => Time.Now - timeTiepDat > seconds;

    private void LeadCamera(Vector3 place, float share) =>
        camTarget.LocalPosition = Vector3.Lerp(camTarget.LocalPosition, place, MathHelper.Clamp(share, 0, 1));

    private void Frame(Vector3 place, float share, float windowHeight)
    {
        LeadCamera(place, share);
        var change = MathHelper.Clamp(2 * Time.StepDelta, 0, 1);
        winCam.WindowX = winCam.WindowWidth = 0;
        winCam.WindowY = MathHelper.Lerp(winCam.WindowY, 0, change);
        winCam.WindowHeight = MathHelper.Lerp(winCam.WindowHeight, windowHeight, change);
    }

    private void FollowHero(bool follow) => camRig.FollowX = camRig.FollowY = follow;
}
