namespace Duskfable.Game;

/// <summary>A wooden crate ("thùng gỗ").</summary>
public class ThungGo : Jar
{
    public void Hit2(Vector2 point) => Break(shows: false);

    protected override void ShowBreaking(EffectController effects, float x, float y) => effects.ToeThungGo(x, y);
}
