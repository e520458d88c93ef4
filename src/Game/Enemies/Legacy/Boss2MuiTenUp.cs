namespace Duskfable.Game;

/// <summary>A heavy arrow: it sticks, and pushes what it has struck.</summary>
public class Boss2MuiTenUp : SpamDanMuiTen
{
    private const float Push = 8000;
    private const float Sticks = 5;

    public Boss2MuiTenUp() => lifeSeconds = 8;

    protected override IEnumerator<Wait> Dinh()
    {
        yield return Wait.EndOfFrame;
        Stick(ridesAlong: true);
        Entity.Parent?.Get<Body>()?.AddForce(Transform.Right.Flat() * Push);
        yield return Wait.Seconds(Sticks);
        BienMatPool();
    }
}
