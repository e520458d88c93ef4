namespace Duskfable.Game;

/// <summary>Puts one thing in another's place, with an effect.</summary>
public class HideShowObject : Component
{
    private const float Delay = 0.22f;
    private const float Nearer = 2;

    /// <summary>Things to hide ("ẩn") and to show ("hiện").</summary>
    public Transform? AnObj, HienObj;
    public Entity HienEffect;

    public void AnHienObj() => Run(Anhien());

    public virtual IEnumerator<Wait> Anhien()
    {
        yield return Wait.Seconds(Delay);
        Exchange();
    }

    protected static Wait Pause => Wait.Seconds(Delay);

    protected void Exchange()
    {
        if (HienObj != null)
        {
            ShowEffect(HienObj);
            HienObj.Entity.Active = true;
        }
        if (AnObj != null)
            AnObj.Entity.Active = false;
    }

    protected void ShowEffect(Transform at) => Pool.Spawn(HienEffect, at.Position - new Vector3(0, 0, Nearer), Quaternion.Identity);
}
