namespace Duskfable.Game;

/// <summary>
/// Which enemies of a stage wear a crown. The roll looks at all spawn points once: those that must come first, the rest by chance, apart
/// from each other and not crowded into one wave.
/// </summary>
public class CrownMonsterManager : Component
{
    private const float GemForce = 1000;
    private const float GemDelay = 1;

    private static readonly List<Collider> Near = [];

    public static CrownMonsterManager Instance { get => field.Alive()!; private set; }
    /// <summary>A gem is about to drop from this enemy, here.</summary>
    public static event Action<EnemyBase, Vector3>? OnCrownGemDrop;

    /// <summary>Percent of all spawn points.</summary>
    public float crownPercent = 10;
    public float minDistance = 8;
    public int maxPerWave = 1;
    public int crownDamage = 10_000_000;
    public float crownHpMultiplier = 1.7f, gemDropChance = 50;
    /// <summary>The pace at which a crowned one winds up for a blow, by that of others.</summary>
    public float crownPace = 1;
    public Entity? crownPrefab, placeholderTemplate;
    public float crownExtraYOffset = 0.8f;
    /// <summary>Holds the spawn points outside the areas.</summary>
    public Transform? quaiObject;

    protected override void Created()
    {
        Instance = this;
        quaiObject ??= Scene.FirstNamed("QuaiStats")?.Transform;
        RollCrowns();
    }

    // ---- the roll ----

    public void RollCrowns()
    {
        var all = CollectPoints();
        var picked = PickCrowns(all);
        foreach (var point in all)
            point.isCrownSelected = picked.Contains(point);
    }

    public List<AvatarPooling> CollectPoints()
    {
        List<AvatarPooling> all = [.. Entity.GetAllDown<AvatarPooling>(withInactive: true)];
        if (quaiObject != null)
            all.AddRange(quaiObject.Entity.GetAllDown<AvatarPooling>(withInactive: true));
        return all;
    }

    public List<AvatarPooling> PickCrowns(List<AvatarPooling> all)
    {
        var picked = all.FindAll(MustBeCrown);
        var candidates = all.FindAll(CanBeCrown);
        MyUtilities.Shuffle(candidates);
        var wanted = GetTargetCount(all.Count);
        foreach (var candidate in candidates)
            if (picked.Count < wanted && PassRules(candidate, picked))
                picked.Add(candidate);
        if (picked.Count < wanted)
            Log.Warn(
                $"[CrownMonster] Chỉ chọn được {picked.Count}/{wanted} quái vương miện (thiếu điểm hợp lệ hoặc bị luật khoảng cách / Wave chặn).", this);
        return picked;
    }

    /// <summary>Halves go to the even number.</summary>
    public int GetTargetCount(int total) => (int)MathF.Round(crownPercent * total / 100);

    public CrownStats ComputeStats()
    {
        var all = CollectPoints();
        return new CrownStats(all.Count, GetTargetCount(all.Count), all.Count(MustBeCrown), all.Count(CanBeCrown),
            never: all.Count(point => point.crownMode == CrownMode.KhongBaoGio || IsPrefabNeverCrown(point)));
    }

    private static bool MustBeCrown(AvatarPooling point) => point.crownMode == CrownMode.LuonLuon && CanPrefabBeCrown(point);

    public static bool CanPrefabBeCrown(AvatarPooling point) => point.prfabPool.Alive()?.Get<EnemyBase>() is not null && !IsPrefabNeverCrown(point);

    public static bool IsPrefabNeverCrown(AvatarPooling point) =>
        point.prfabPool.Alive()?.Get<EnemyBase>() is { crownMode: EnemyCrownMode.KhongBaoGio };

    public static bool CanBeCrown(AvatarPooling point) =>
        point.crownMode == CrownMode.CoThe && CanPrefabBeCrown(point) && IsCommon(point) && point.GetUp<AreaTrigger>() is not { isBossArea: true };

    private static bool IsCommon(AvatarPooling point) => !point.boHeadShot && IsCommon(point.prfabPool.Need<EnemyBase>());

    private static bool IsCommon(EnemyBase enemy) => enemy is { isBoss: false, isSuperBoss: false, isBuilding: false };

    public bool PassRules(AvatarPooling candidate, List<AvatarPooling> picked)
    {
        var wave = GetWave(candidate);
        var inWave = 0;
        foreach (var other in picked)
        {
            if (minDistance > 0 && Distance(candidate, other.Transform.Position.Flat()) < minDistance)
                return false;
            if (wave is not null && GetWave(other) == wave)
                inWave++;
        }
        return wave is null || maxPerWave <= 0 || inWave < maxPerWave;
    }

    /// <summary>Points outside the areas belong to no wave.</summary>
    public Entity? GetWave(AvatarPooling point) => point.Entity.Parent is { } wave && wave.Parent?.Parent == Entity ? wave : null;

    private static float Distance(AvatarPooling point, Vector2 place) => Vector2.Distance(point.Transform.Position.Flat(), place);

    // ---- an alarm ----

    /// <summary>Crowns the nearest enemies around a place; with <paramref name="includeSpawnPoints"/> those that are still to come, too.</summary>
    public int MakeCrownInRadius(Vector2 center, float radius, int maxCount, bool includeSpawnPoints, EnemyBase? ignore)
    {
        List<(float Distance, EnemyBase? Enemy, AvatarPooling? Point)> found = [];
        Physics.CircleAll(center, radius, Near);
        foreach (var collider in Near)
            if (collider.GetUp<EnemyBase>() is { } enemy && enemy != ignore && CanMakeCrownNow(enemy) && !found.Exists(one => one.Enemy == enemy))
                found.Add((Vector2.Distance(enemy.Transform.Position.Flat(), center), enemy, null));
        if (includeSpawnPoints)
            foreach (var point in CollectPoints())
                if (point is { isSpawned: false, isCrownSelected: false, crownMode: not CrownMode.KhongBaoGio }
                    && Distance(point, center) <= radius && CanPrefabBeCrown(point) && IsCommon(point))
                    found.Add((Distance(point, center), null, point));

        found.Sort((a, b) => a.Distance.CompareTo(b.Distance));
        var taken = maxCount > 0 ? Math.Min(maxCount, found.Count) : found.Count;
        foreach (var (_, enemy, point) in found.GetRange(0, taken))
        {
            enemy?.SetCrown(true);
            if (point is not null)
                point.isCrownSelected = true;
        }
        return taken;
    }

    public static bool CanMakeCrownNow(EnemyBase enemy) =>
        enemy is { Entity.ActiveInScene: true, isCrown: false, crownMode: not EnemyCrownMode.KhongBaoGio, currentHealth: > 0, isAlreadyDie: false }
        && IsCommon(enemy);

    // ---- the crown, and the gem ----

    public Entity SpawnCrownVisual(EnemyBase enemy)
    {
        var template = GetCrownPrefab();
        var holder = enemy.crownPoint.Alive() ?? enemy.Transform;
        var place = holder == enemy.Transform ? holder.Position + new Vector3(0, enemy.yOffSetHudHP + crownExtraYOffset, -1) : holder.Position;
        var crown = Pool.Spawn(template, place);
        crown.Transform.Attach(holder);
        return crown;
    }

    public Entity GetCrownPrefab() => crownPrefab.Alive() ?? MainEventsLog.Instance.CrownObj.Alive() ?? GetPlaceholder();

    /// <summary>A plain word where a stage has no crown to give.</summary>
    public Entity GetPlaceholder() => placeholderTemplate ??= new Entity("CrownPlaceholder") { Active = false }
        .With(new TextRenderer { Text = "CROWN", Size = 0.6f, Colour = new Color(1, 0.82f, 0.1f, 1), Order = 100 });

    public static void TryDropGem(EnemyBase enemy, Vector3 position)
    {
        if (Instance == null || Rng.Float(0, 100) >= Instance.gemDropChance)
            return;
        OnCrownGemDrop?.Invoke(enemy, position);
        if (Instance.Entity.ActiveInScene)
            Instance.Run(Instance.DropGemCoroutine(enemy, position));
        else
            SpawnGem(position);
    }

    public IEnumerator<Wait> DropGemCoroutine(EnemyBase enemy, Vector3 deathPosition)
    {
        yield return Wait.Seconds(GemDelay);
        SpawnGem(enemy.Alive() is { isAlreadyDie: true, Entity.ActiveInScene: true } body ? body.Transform.Position : deathPosition);
    }

    public static void SpawnGem(Vector3 position)
    {
        var gem = MainEventsLog.Instance.DmObj;
        if (gem == null)
            Log.Warn("[CrownMonster] MainEventsLog.DmObj đang trống, không rơi được gem.");
        else
            Toss.Up(Scene.Copy(gem, position), GemForce);
    }
}
