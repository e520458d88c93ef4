namespace Duskfable.Game;

/// <summary>A wooden crate ("thùng gỗ").</summary>
public class ThungGo : Jar
{
    protected override void ShowBreaking(EffectController effects, float x, float y) => effects.ToeThungGo(x, y);
}
