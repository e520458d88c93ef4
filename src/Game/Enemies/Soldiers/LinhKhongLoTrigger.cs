namespace Duskfable.Game;

/// <summary>The ground before a giant who lies in wait: he needs a moment to notice.</summary>
public class LinhKhongLoTrigger : LinhXuongPhoTrigger
{
    public float delay = 0.3f;

    protected override void Wake() => CallLater(nameof(Len), delay);

    public void Len() => linh.Len();
}
