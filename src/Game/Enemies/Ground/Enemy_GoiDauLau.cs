namespace Duskfable.Game;

/// <summary>The tower of skulls ("đầu lâu"): it glows while it stands, and its ruin stays.</summary>
public class Enemy_GoiDauLau : EnemySummoner, ISummoner
{
    private static readonly System.Numerics.Vector4 Glow = new(1, 0, 0, 1);

    /// <summary>A skull.</summary>
    public Entity dauLau;
    /// <summary>Its skulls count for the arena's wave.</summary>
    public bool isAreaGoiDauLau { get; set; }
    /// <summary>So many at a time.</summary>
    public int maxDauLau = 3;
    internal int totalDauLau;
    /// <summary>Of its light, a second.</summary>
    public float fadeSpeed = 0.8f;
    public Entity? smokeSummon;
    public AudioClip[] goiDauLauAudio = [];

    protected override bool IsFull => totalDauLau >= maxDauLau;

    protected override void Disabled()
    {
        base.Disabled();
        (Entity.Layer, Entity.Tag) = (GameLayers.EnemyXuyen, GameTags.SummonTower);
        totalDauLau = 0;
        Show(smokeSummon, false);
        TestFadeButton(1);
    }

    public void Summon()
    {
        if (BeginSummons("Summon"))
            PlayAny(goiDauLauAudio);
    }

    // ---- moments of its movements ----

    public void Ban1MuiTen()
    {
        if (currentHit++ == 0)
            Show(smokeSummon, true);
        else
            BanMuiTen();
    }

    public void BanMuiTen()
    {
        if (!CanCall)
            return;
        var skull = Call<EnemySkull>(dauLau, isAreaGoiDauLau);
        skull.towerDaulau = this;
        skull.isNotEXPTemp = true;
        totalDauLau++;
    }

    // ---- hits and death ----

    public override void SummonTowerHit() => EffectController.Instance.ToeMau(Transform.Position.X, Transform.Position.Y);

    public override void iDied()
    {
        Die();
        LeaveBody(leavesBag: false);
        Entity.Tag = GameTags.Thit;
        Run(FadeCoroutine());
    }

    private IEnumerator<Wait> FadeCoroutine() => Fade(renderer.Material!, "_EmissionColor", Glow, fadeSpeed);

    public void TestFadeButton(float intensity) => renderer.Material?.Set("_EmissionColor", Glow * intensity);
}
