namespace Duskfable.Game;

/// <summary>An arrow with a fuse: it explodes in the hero at once, and a moment after it has struck the ground.</summary>
public class SpamDanMuiTenNo : SpamDanMuiTen
{
    private const float FuseSeconds = 1;

    private static readonly List<Collider> InBlast = [];

    public float ExplorRadius = 2.5f;
    /// <summary>Shot by a crowned elite.</summary>
    internal bool isQuaiVuongMien;

    public SpamDanMuiTenNo() => lifeSeconds = 5;

    protected override void Started() => Effects.BoomXi();

    protected override void Expire() => Leave();

    protected override void HitHero()
    {
        if (NinjaMovementScript.Instance.BVed)
        {
            ShowSparksOnce();
            return;
        }
        ShowBlood();
        Explode();
        Leave();
    }

    protected override void HitClone(Collider clone)
    {
        base.HitClone(clone);
        ShowBlood();
    }

    protected override IEnumerator<Wait> Dinh()
    {
        yield return Wait.EndOfFrame;
        Stick(ridesAlong: true);
        yield return Wait.Seconds(FuseSeconds);
        Explode();
        Leave();
    }

    private void ShowBlood() => Effects.ToeMau(Transform.Position.X, Transform.Position.Y);

    private void Explode()
    {
        var centre = CenterPos.Position;
        Physics.CircleAll(centre.Flat(), ExplorRadius, InBlast);
        foreach (var collider in InBlast)
            collider.Entity.Send(isQuaiVuongMien ? "ChetLuon" : "Exp", centre);
        var hero = NinjaMovementScript.Instance;
        var distance = Vector2.Distance(centre.Flat(), hero.Transform.Position.Flat());
        if ((hero.BVed || distance > ExplorRadius) && distance < MainEventsLog.Instance.explorRadiusContact - 2)
            hero.NgaNgua(centre);
        Effects.BoomNoNho(centre.X, centre.Y);
    }

    private void Leave()
    {
        isQuaiVuongMien = false;
        BienMatPool();
    }
}
