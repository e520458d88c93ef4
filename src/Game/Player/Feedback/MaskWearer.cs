namespace Duskfable.Game;

/// <summary>A figure that wears the mask that the hero has put on, or his usual hat.</summary>
public abstract class MaskWearer : Component
{
    private const string NoMask = "M0";

    /// <summary>The parts of the usual hat.</summary>
    public Transform[] defauldHat = [];
    /// <summary>The place of a mask on the head.</summary>
    public Transform MaskOfVeyru;
    internal Entity? theMask;

    protected override void Started() => FitMask();

    protected void FitMask(bool mirrored = false)
    {
        theMask = Preferences.GetString("MaskInUse") is "" or NoMask ? null : NinjaMovementScript.Instance.theMask;
        foreach (var part in defauldHat)
            part.Entity.Active = theMask == null;
        if (theMask == null)
            return;
        var mask = Scene.Copy(theMask, MaskOfVeyru.Position, Quaternion.Identity).Transform;
        if (mirrored)
            mask.Angles = new Vector3(mask.Angles.X, mask.Angles.Y + 180, -mask.Angles.Z);
        mask.Attach(MaskOfVeyru);
    }
}
