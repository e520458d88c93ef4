namespace Duskfable.Game;

/// <summary>A heavy arrow: it strikes the hero down as a trap does, sticks elsewhere, and pushes what it has struck.</summary>
public class Boss2MuiTenUp : SpamDanMuiTen
{
    private const float Push = 8000;
    private const float Sticks = 5;

    /// <summary>A light one is a shot like others.</summary>
    public bool isLight;

    public Boss2MuiTenUp() => lifeSeconds = 8;

    protected override void Hurt()
    {
        if (isLight)
            base.Hurt();
        else
            NinjaMovementScript.Instance.NinjaBiTrapDam(Transform.Position);
    }

    protected override IEnumerator<Wait> Dinh()
    {
        yield return Wait.EndOfFrame;
        Stick(ridesAlong: true);
        Entity.Parent?.Get<Body>()?.AddForce(Transform.Right.Flat() * Push);
        yield return Wait.Seconds(Sticks);
        BienMatPool();
    }
}
