namespace Duskfable.Game;

/// <summary>An artifact that lies in one of several stages; in the others a gem lies in its place, once.</summary>
public class Atf : HeroTrigger
{
    public const string GemSavePrefix = "ATF_Gem_";

    public ArtifactData artifactData;
    /// <summary>The artifact, and what is seen in its place once it is owned ("thôi", no more).</summary>
    public SpriteRenderer AtfImg, ThoiImg;
    public Color FadeImgColor = new(255, 255, 255, 110), FadeThoiColor = new(255, 255, 255, 160);
    /// <summary>The glow of one that waits, the text of one that is owned, and the gem.</summary>
    public Entity Par, ColText, gemObject;
    public int gemAmount = 200;

    internal bool isCollected, isGemMode;
    internal string gemSaveKey = "";

    /// <summary>Neither the artifact nor a gem waits any longer in this stage.</summary>
    public static bool IsTaken(ArtifactData artifact, string stage) => AtfSpawnProgress.IsInLevel(artifact.SaveId, stage)
        ? ArtifactProgress.IsUnlocked(artifact)
        : CloudSaving.GetInt(GemKey(artifact.SaveId, stage)) == 1;

    protected override void Started()
    {
        ApplySprite();
        var saveId = artifactData?.SaveId;
        var stage = MainEventsLog.Instance?.currentLevel;
        if (string.IsNullOrEmpty(saveId))
            Remove("ArtifactData");
        else if (string.IsNullOrEmpty(stage))
            Entity.Destroy();
        else if (!AtfSpawnProgress.IsInLevel(saveId, stage))
            OfferGem(GemKey(saveId, stage));
        else
        {
            SetGemVisible(false);
            CheckCollect();
        }
    }

    protected override void Entered()
    {
        if (isCollected)
            return;
        if (isGemMode)
            CollectGem(Hero.Transform);
        else
            Collect();
    }

    /// <summary>True when the picture had to be changed.</summary>
    public bool ApplySprite()
    {
        if (AtfImg == null || artifactData?.artifactInfo?.artifactSprite is not { } sprite || AtfImg.Sprite == sprite)
            return false;
        AtfImg.Sprite = sprite;
        return true;
    }

    /// <summary>Shows whether the player owns it already.</summary>
    public void CheckCollect()
    {
        isCollected = ArtifactProgress.IsUnlocked(artifactData);
        Optional.Set(Par, !isCollected);
        Optional.Set(ThoiImg.Entity, isCollected);
        Optional.Set(ColText, isCollected);
        if (isCollected)
        {
            SwitchOff();
            (AtfImg.Colour, ThoiImg.Colour) = (FadeImgColor, FadeThoiColor);
        }
        if (!isCollected || MainEventsLog.Instance.ReoWhenCollected)
            MainEventsLog.Instance.HienAtfWarning();
    }

    public void ShowGemMode()
    {
        isGemMode = true;
        AtfImg.Running = false;
        Optional.Hide(ThoiImg.Alive()?.Entity, Par, ColText);
        SetGemVisible(true);
    }

    public void SetGemVisible(bool shown) => Optional.Set(gemObject, shown);

    public void Collect()
    {
        SwitchOff();
        ArtifactProgress.UnlockArtifact(artifactData);
        CheckCollect();
        EffectController.Instance.AnAtf(Transform.Position.X, Transform.Position.Y);
    }

    public void CollectGem(Transform hero)
    {
        isCollected = true;
        SwitchOff();
        CloudSaving.SetInt(gemSaveKey, 1);
        EffectController.Instance.AnDM(hero.Position.X, hero.Position.Y);
        MainEventsLog.Instance.AnDM(hero, gemAmount);
        SetGemVisible(false);
    }

    private static string GemKey(string saveId, string stage) => $"{GemSavePrefix}{saveId}_{stage}";

    /// <summary>The artifact lies elsewhere. Here lies a gem, unless it was taken.</summary>
    private void OfferGem(string key)
    {
        gemSaveKey = key;
        if (CloudSaving.GetInt(key) == 1)
            Entity.Destroy();
        else if (gemObject == null)
            Remove("gemObject");
        else
            ShowGemMode();
    }

    private void Remove(string missing)
    {
        Log.Warn($"Atf '{Name}' chưa gán {missing}. Ẩn item.", this);
        Entity.Destroy();
    }
}
