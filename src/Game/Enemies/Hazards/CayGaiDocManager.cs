namespace Duskfable.Game;

/// <summary>Poison thorns: they grow out of the ground, stand, and wither when their boss calls new ones.</summary>
public class CayGaiDocManager : Component
{
    private const float Harmless = 0.72f;

    public Renderer[] cayDocGaiRenderer = [];
    /// <summary>In a sixtieth of a second.</summary>
    public float fadeSpeed = 0.02f;
    /// <summary>1 is hidden, 0 fully grown.</summary>
    public float currentFadeValue = 1;

    private EnemyColliderDamage _thorns;

    protected override void Created()
    {
        _thorns = GetDown<EnemyColliderDamage>(withInactive: true)!;
        foreach (var renderer in cayDocGaiRenderer)
            renderer.Material ??= new Material();
    }

    protected override void Enabled()
    {
        _thorns.Entity.Active = true;
        Show(1);
        Run(Grow());
    }

    private IEnumerator<Wait> Grow()
    {
        while (currentFadeValue > 0)
        {
            Show(Math.Max(0, currentFadeValue - fadeSpeed * Time.DeltaInFrames));
            yield return Wait.Frame;
        }
    }

    /// <summary>It stands on, and nobody is hurt there any more.</summary>
    public void Blunt() => _thorns.Entity.Active = false;

    public void BienMat()
    {
        StopAll();
        Run(Wither());
    }

    private IEnumerator<Wait> Wither()
    {
        while (currentFadeValue < 1)
        {
            Show(currentFadeValue + fadeSpeed * Time.DeltaInFrames);
            if (currentFadeValue > Harmless)
                _thorns.SetColliderDisable();
            yield return Wait.Frame;
        }
        Pool.Despawn(Entity);
    }

    private void Show(float hidden)
    {
        currentFadeValue = hidden;
        foreach (var renderer in cayDocGaiRenderer)
            renderer.Material!.Set("_Cutoff", hidden);
    }
}
