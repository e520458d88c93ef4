namespace Duskfable.Game;

/// <summary>
/// Short messages over the screen that say why something cannot be done, and the changes of attack and health. In real time: they also come
/// and go over a game that stands still.
/// </summary>
public class NotifyMaterialManager : Component
{
    private const float ShownSeconds = 1.5f;
    private const float CountSeconds = 0.3f;

    private static readonly string[] Texts =
    [
        "Not enough Gold", "Not enough Gem", "Not enough Stamina", "Not enough Material",
        "No more entry", "Ad is not ready", "Unlock more chapter", "Coming soon!",
    ];

    public static NotifyMaterialManager Instance { get => field.Alive()!; private set; }

    /// <summary>Templates: of a <see cref="NotifyPopup"/>, and of two <see cref="StatsNotification"/>.</summary>
    public Entity toast, attackCounter, hpCounter;
    public Transform Canvas;
    /// <summary>The least time between two messages.</summary>
    public float delayNotiTime = 1;
    public float notiTimer;

    protected override void Created() => Instance = this;

    protected override void Frame()
    {
        if (notiTimer > 0)
            notiTimer -= Time.RealDelta;
    }

    public void SpawnNotification(NotifyMissingType type) => Tell(Texts.ElementAtOrDefault((int)type) ?? "");

    public void Tell(string text)
    {
        if (notiTimer > 0)
            return;
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.ClickFail);
        Show(toast).Need<NotifyPopup>().SetText(text);
        notiTimer = delayNotiTime;
    }

    public void SpawnNotiStatsEquipmentAttack(int start, int end) => Count(attackCounter, start, end);
    public void SpawnNotiStatsEquipmentDefense(int start, int end) => Count(hpCounter, start, end);

    private void Count(Entity counter, int start, int end)
    {
        if (start != end)
            Show(counter).Need<StatsNotification>().StartCount(start, end, CountSeconds);
    }

    private Entity Show(Entity template)
    {
        var shown = Pool.Spawn(template, Vector3.Zero, Quaternion.Identity);
        shown.Transform.Attach(Canvas, keepWorld: false);
        // Where it hangs counts from the canvas, which it didn't have when it was spawned.
        shown.Need<RectTransform>().AnchoredPosition = template.Need<RectTransform>().AnchoredPosition;
        Run(Managers.After(ShownSeconds, () => Pool.Despawn(shown)));
        return shown;
    }
}
