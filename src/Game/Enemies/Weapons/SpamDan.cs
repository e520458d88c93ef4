namespace Duskfable.Game;

/// <summary>A trap that shoots in a steady rhythm while the hero is near.</summary>
public class SpamDan : Component
{
    private const float Hearing = 35;

    public float delay = 1, timeCycle = 2;
    public Transform StartPoint;
    public Entity vienDan;
    public SpamStyle style;

    protected override void Started() => CallEvery(nameof(Spam), delay, timeCycle);

    public void Spam()
    {
        var place = Transform.Position;
        if (MathF.Abs(place.X - NinjaMovementScript.Instance.Transform.Position.X) > Hearing)
            return;
        Pool.Spawn(vienDan, StartPoint.Position, StartPoint.Rotation);
        var sounds = AudioPlus.Instance;
        switch (style)
        {
            case SpamStyle.DanBang: sounds.BanDanBang(place); break;
            case SpamStyle.DanDoc: sounds.BanDanDoc(place); break;
            case SpamStyle.DanLua: sounds.BanDanLua(place); break;
        }
    }
}
