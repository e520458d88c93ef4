namespace Duskfable.Game;

/// <summary>A grenade ("lựu đạn") explodes in whatever it touches first, or after a while.</summary>
public class LuuDan : LinhOmBomQuaBom
{
    public LuuDan() => timeExplor = 5;

    protected override void ContactBegin(Contact contact) => Explor();
}
