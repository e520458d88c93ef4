namespace Duskfable.Game;

/// <summary>The same for the giant, who needs a moment to notice.</summary>
public class LinhKhongLoTrigger : LinhXuongPhoTrigger
{
    public float delay = 0.3f;

    protected override void Wake() => CallLater(nameof(Len), delay);

    public void Len() => linh.Len();
}
