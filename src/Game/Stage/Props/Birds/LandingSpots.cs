namespace Duskfable.Game;

/// <summary>Places where a flock may sit.</summary>
[Order(1)]
public class LandingSpots : Component
{
    public CrowFlock flock;
    public Transform[] spots = [];
    public AudioSource? wings;

    /// <summary>The stage begins with sitting crows.</summary>
    protected override void Started()
    {
        LandAll();
        foreach (var crow in flock.crows)
            if (crow.spot != null)
                crow.Sit();
    }

    public void ScareAll()
    {
        var startled = false;
        foreach (var crow in flock.crows)
        {
            startled |= crow.isSitting;
            crow.Scare();
        }
        if (startled)
            wings.Alive()?.Play();
    }

    public void LandAll()
    {
        for (var i = 0; i < flock.crows.Count && i < spots.Length; i++)
            flock.crows[i].Land(spots[i]);
    }
}
