namespace Duskfable.Game;

/// <summary>
/// Leads the fights of an arena stage: areas below the object with the stage's <see cref="MapStats"/>, waves below an area. An emptied
/// wave brings the next one; an emptied area opens the next and leaves the key that leads there.
/// </summary>
public class GameManager : Component
{
    private const int AppearanceEffects = 5;
    /// <summary>So high over the floor of a fight a leap and another in the air lead.</summary>
    private const float Reach = 6;
    /// <summary>Nearer to the end of an area stands its door.</summary>
    private const float Doorway = 4;

    private static readonly Predicate<Collider> IsFighterBody = static body => IsFighter(body.GetUp<EnemyBase>());

    public static GameManager Instance { get => field.Alive()!; private set; }

    public int currentArea, currentWave, currentEnemies;
    /// <summary>The current wave's place among the waves of all areas.</summary>
    public int currentEnemiesIndex;
    public int currentCheckPoint;

    /// <summary>Banners, each with a group that fades; that of the wave has a text.</summary>
    public Entity areaObject, waveObject;
    public Entity keyDoor, effectXuanHienLinh;
    /// <summary>Change of a banner's opacity in a sixtieth of a second, and how long it stays.</summary>
    public float alphaSpeed = 0.03f, delayCheckSpeed = 1.5f;
    public Entity? cutScenePanel;
    public CutSceneManager? cutSceneManager;
    public Routine? areaCour, waveCour;

    private static Entity Areas => MapStats.Instance.Entity;

    protected override void Created()
    {
        Instance = this;
        if (effectXuanHienLinh != null)
            Pool.Preload(effectXuanHienLinh, AppearanceEffects);
    }

    /// <summary>The hero walks into the area that waits for him.</summary>
    public void EnterArea()
    {
        if (currentArea >= Areas.ChildCount)
            return;
        Areas.Child(currentArea).Active = true;
        BeginWave();
        Restart(ref areaCour, ShowForAWhile(areaObject));
        Restart(ref waveCour, FadeWaveIn());
    }

    /// <summary>
    /// The hero has got past a shut door into a later area, whose turn has come. Whoever is left behind counts no more; the key lies there
    /// for a hero who falls and gets up before that door.
    /// </summary>
    internal void GoOnTo(int area)
    {
        if (area <= currentArea)
            return;
        foreach (var enemy in Scene.All<EnemyBase>())
            enemy.isAreaMonster = false;
        currentEnemiesIndex -= currentWave;
        currentWave = 0;
        while (currentArea < area)
        {
            var left = Areas.Child(currentArea);
            left.Active = false;
            // Some may be just about to appear.
            foreach (var point in left.GetAllDown<AvatarPooling>(withInactive: true))
                point.isAreaMonster = false;
            LeaveKey(left.Child(0).Child(0).Transform.Position);
            currentEnemiesIndex += MapStats.Instance.totalWave[currentArea++];
        }
        Areas.Child(area).Active = true;
    }

    public void EnemiesDie(float x, float y)
    {
        if (--currentEnemies <= 0)
            EnterNewWave(x, y);
    }

    public void EnterNewWave(float x, float y)
    {
        if (currentArea >= MapStats.Instance.totalWave.Length)
            return;
        currentWave++;
        currentEnemiesIndex++;
        if (currentWave < MapStats.Instance.totalWave[currentArea])
        {
            BeginWave();
            NameWave();
            return;
        }
        currentWave = 0;
        var keyPlace = WithinReach(Areas.Child(currentArea), new Vector2(x, y));
        Areas.Child(currentArea).Active = false;
        currentArea++;
        if (currentArea < Areas.ChildCount)
            Areas.Child(currentArea).Active = true;
        LeaveKey(keyPlace);
        Restart(ref waveCour, FadeWaveOut());
    }

    public void EnterCheckPoint() => currentCheckPoint++;

    /// <summary>A wave fights there.</summary>
    internal bool IsFightAt(Vector2 place) =>
        currentEnemies > 0 && currentArea < Areas.ChildCount && Areas.Child(currentArea).Get<BoxCollider>()?.Bounds.Contains(place) == true;

    /// <summary>One of a wave, and still alive.</summary>
    internal static bool IsFighter(EnemyBase? enemy) => enemy is { isAreaMonster: true, isAlreadyDie: false };

    internal static bool IsFighterIn(Vector2 middle, Vector2 size) =>
        Physics.Box(middle, size, GameLayers.Enemies | 1 << GameLayers.EnemyVoDich, IsFighterBody) != null;

    /// <summary>Bats fly through walls: one may fall high up, or behind the door that its key opens.</summary>
    private static Vector3 WithinReach(Entity area, Vector2 place) => area.Get<BoxCollider>()?.Bounds is { } room
        ? new Vector3(Math.Clamp(place.X, room.Min.X + Doorway, room.Max.X - Doorway), MathF.Min(place.Y, room.Min.Y + Reach), 0)
        : place.Deep();

    private void LeaveKey(Vector3 place)
    {
        if (keyDoor != null)
            Pool.Spawn(keyDoor, place, Quaternion.Identity);
    }

    private void BeginWave()
    {
        Areas.Child(currentArea).Child(currentWave).Active = true;
        currentEnemies = MapStats.Instance.enemyCountWave[currentEnemiesIndex];
    }

    // ---- banners ----

    private void Restart(ref Routine? running, IEnumerator<Wait> banner)
    {
        Stop(running);
        running = Run(banner);
    }

    private void NameWave()
    {
        if (waveObject.Alive()?.GetDown<Label>(withInactive: true) is { } text)
            text.Text = $"Wave {currentWave + 1}/{MapStats.Instance.totalWave[currentArea]}";
    }

    private IEnumerator<Wait> ShowForAWhile(Entity banner)
    {
        if (banner == null)
            yield break;
        banner.Active = true;
        banner.Need<Group>().Alpha = 0;
        foreach (var frame in Fade(banner, alphaSpeed))
            yield return frame;
        yield return Wait.Seconds(delayCheckSpeed);
        foreach (var frame in Fade(banner, -alphaSpeed))
            yield return frame;
    }

    private IEnumerator<Wait> FadeWaveIn()
    {
        if (waveObject == null)
            yield break;
        waveObject.Active = true;
        waveObject.Need<Group>().Alpha = 0;
        NameWave();
        foreach (var frame in Fade(waveObject, alphaSpeed))
            yield return frame;
    }

    private IEnumerator<Wait> FadeWaveOut()
    {
        if (waveObject == null)
            yield break;
        foreach (var frame in Fade(waveObject, -alphaSpeed))
            yield return frame;
        waveObject.Active = false;
    }

    private static IEnumerable<Wait> Fade(Entity banner, float change)
    {
        var group = banner.Need<Group>();
        var end = change > 0 ? 1 : 0;
        while (group.Alpha != end)
        {
            yield return Wait.Frame;
            group.Alpha = Math.Clamp(group.Alpha + change * Time.DeltaInFrames, 0, 1);
        }
    }
}
