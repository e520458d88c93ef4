namespace Duskfable.Game;

/// <summary>
/// When the cloud copy is brought up to date: regularly, on request and at the end; one synchronisation at a time. Times are seconds of real
/// time since the game began.
/// </summary>
public sealed class SyncSchedule
{
    private const float SYNC_COOLDOWN_SECONDS = 60;
    private const float PERIODIC_SYNC_SECONDS = 240;
    private const float SYNC_STUCK_SECONDS = 90;
    private const float LongAgo = -1000;

    /// <summary>Something was written that the cloud has not seen.</summary>
    public bool cloudChanged;
    /// <summary>Somebody wants a synchronisation at the next turn.</summary>
    public bool syncRequested;

    private bool _urgent;
    private bool _running;
    private float _lastStart = LongAgo;
    private float _nextPeriodic;

    /// <summary>The next turn doesn't wait for the cool-down.</summary>
    public void Hurry() => cloudChanged = syncRequested = _urgent = true;

    /// <summary>Is it time for a synchronisation? Then the request is used up, whether anything has changed or not.</summary>
    public bool IsDue(float now)
    {
        if (_running && now - _lastStart > SYNC_STUCK_SECONDS)
        {
            Log.Warn("[CloudSaving] Dong bo qua lau khong bao xong, cho phep dong bo lai.");
            _running = false;
            cloudChanged = true;
        }

        if (now >= _nextPeriodic)
        {
            syncRequested = true;
            WaitOnePeriod(now);
        }

        if (!syncRequested || _running || (!_urgent && now - _lastStart < SYNC_COOLDOWN_SECONDS))
            return false;
        syncRequested = _urgent = false;
        return true;
    }

    public void WaitOnePeriod(float now) => _nextPeriodic = now + PERIODIC_SYNC_SECONDS;

    public void Begin(float now)
    {
        cloudChanged = false;
        _running = true;
        _lastStart = now;
    }

    public void End() => _running = false;

    /// <summary>The cloud lacks changes: the next turn after the cool-down brings them.</summary>
    public void Retry() => cloudChanged = syncRequested = true;

    /// <summary>The game ends or pauses: is anything left to bring to the cloud?</summary>
    public bool TakeLast()
    {
        var left = cloudChanged || syncRequested;
        syncRequested = _urgent = false;
        return left;
    }
}
