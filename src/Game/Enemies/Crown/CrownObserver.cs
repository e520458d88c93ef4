using Duskfable.Game.StealthGuard;

namespace Duskfable.Game;

/// <summary>The watcher on an enemy: when it spots the hero it sounds the alarm, and crowns are given out.</summary>
public class CrownObserver : Component
{
    public float alarmRadius = 10;
    /// <summary>0: no limit.</summary>
    public int alarmMaxCount;
    public bool includeSpawnPoints;
    public AudioClip? alarmClip;
    public float alarmVolume = 1;
    /// <summary>Its own source, unless it is told another.</summary>
    public AudioSource? alarmAudio;
    internal StealthObserver observer;
    internal EnemyBase? enemy;
    internal EnemyGround? ground;
    public ObserverType type;
    internal bool alarmed;
    internal StealthTarget? ninjaTarget;

    protected override void Created()
    {
        observer = Entity.GetDown<StealthObserver>(withInactive: true)!;
        observer.facingMode = FacingMode.Manual;
        observer.Spotted.Add(OnSpotted);
        alarmAudio ??= Get<AudioSource>() ?? Entity.Add<AudioSource>();
    }

    public void Bind(EnemyBase enemy, ObserverType type)
    {
        this.enemy = enemy;
        this.type = type;
        alarmed = false;
        ground = enemy as EnemyGround;
        if (observer.vision is { } vision)
            vision.IgnoreRoot = enemy.Transform;
        observer.ResetObserver();
        observer.Running = true;
        observer.SetVisualsVisible(true);
        SyncFacing();
    }

    public void SyncFacing()
    {
        if (enemy != null)
            observer.Facing = enemy.LooksRight ? 1 : -1;
    }

    protected override void Frame()
    {
        if (enemy == null || !observer.Running)
            return;
        if (enemy.currentHealth <= 0 || enemy.isAlreadyDie)
        {
            observer.Running = false;
            return;
        }
        SyncFacing();
        observer.VisionScale = alarmed ? 0 : 1;
        var hero = NinjaMovementScript.Instance;
        ninjaTarget ??= hero.GetDown<StealthTarget>(withInactive: true);
        if (ninjaTarget != null)
            ninjaTarget.Running = !hero.isTransing;
    }

    public void OnSpotted(StealthTarget? target)
    {
        if (alarmed || enemy == null || enemy.currentHealth <= 0)
            return;
        alarmed = true;
        if (alarmClip is not null)
            alarmAudio.Alive()?.PlayOnce(alarmClip, alarmVolume);
        if (type == ObserverType.CaoCap)
            CrownMonsterManager.Instance?.MakeCrownInRadius(enemy.Transform.Position.Flat(), alarmRadius, alarmMaxCount, includeSpawnPoints, enemy);
        enemy.SetCrown(true);
        if (observer.vision is { } vision)
            vision.Shows = false;
    }
}
