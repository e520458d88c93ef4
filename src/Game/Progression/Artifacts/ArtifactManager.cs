namespace Duskfable.Game;

/// <summary>
/// The shelf with all artifacts, and the sheet about the chosen one. It also fills <see cref="ArtifactManagerStats"/>, so that what the
/// player owns reaches the hero before anybody has seen the shelf.
/// </summary>
[Order(StartOrder.MenuScreens)]
public class ArtifactManager : Component
{
    private static readonly string[] RarityWords = ["Purple", "Golden", "Red"];

    public static ArtifactManager Instance { get => field.Alive()!; private set; }

    public ArtifactSlot[] artifactSlotArray = [];
    public ArtifactSlot currentSlotSelect;
    public Label countText;

    // The sheet.
    public ThingSheet sheet;
    /// <summary>Fills the picture's shadow from below.</summary>
    public Image artifactMainIconImage;
    public Label artifactEffect, artifactFragmentText, artifactPriceButton;
    public Entity artifactFragmentProgressRoot, artifactBuyButton;
    /// <summary>The seal on the sheet of one that is owned.</summary>
    public Entity ownedSeal;
    public Image artifactFragmentImage, artifactFragmentProgressFill;
    public Cheer cheer;

    protected override void Created() => Instance = this;

    protected override void Enabled() => ArtifactProgress.ProgressChanged += OnArtifactProgressChanged;
    protected override void Disabled() => ArtifactProgress.ProgressChanged -= OnArtifactProgressChanged;

    protected override void Started()
    {
        AtfSpawnProgress.EnsureAllAssigned();
        foreach (var slot in artifactSlotArray)
        {
            ArtifactProgress.RegisterArtifactData(slot.artifactData);
            slot.SetProgress(ArtifactProgress.GetFragments(slot.artifactData));
        }
        RebuildArtifactStats();
        // The first thing to see is the one that is nearly whole.
        ArtifactButton(artifactSlotArray.Where(slot => !slot.isUnlocked).DefaultIfEmpty(artifactSlotArray[0])
            .MaxBy(slot => (float)slot.fragmentCount / slot.RequiredFragments)!);
    }

    public void ArtifactButton(ArtifactSlot artifactSlot)
    {
        currentSlotSelect.Alive()?.frameSelect.Active = false;
        currentSlotSelect = artifactSlot;
        artifactSlot.frameSelect.Active = true;
        RefreshSelectedArtifact();
    }

    /// <summary>Pays for a whole artifact; once that is done, it is unlocked like any other.</summary>
    public void BuyArtifact() => IAPController.Instance?.BuyArtifact(currentSlotSelect.artifactData.SaveId);

    public static int UnlockArtifactByIAP(ArtifactData artifactData) => ArtifactProgress.UnlockArtifact(artifactData);

    // ---- what all artifacts add up to ----

    public void RebuildArtifactStats()
    {
        countText.Text = $"{artifactSlotArray.Count(slot => slot.isUnlocked)} of {artifactSlotArray.Length}";
        if (ArtifactManagerStats.Instance is not { } stats)
        {
            Log.Warn("ArtifactManagerStats.Instance chưa tồn tại. Artifact buff chưa được áp dụng.");
            return;
        }
        stats.ResetArtifactStats();
        foreach (var slot in artifactSlotArray)
            if (slot.isUnlocked)
                stats.Add(slot.artifactData.artifactInfo!.itemBuff);
        InventoryUI.Instance?.RefreshStatsUI();
    }

    private void OnArtifactProgressChanged(string saveId, int previousValue, int newValue)
    {
        if (Array.Find(artifactSlotArray, slot => slot.artifactData.SaveId == saveId) is not { } slot)
            return;
        var wasUnlocked = slot.isUnlocked;
        slot.SetProgress(newValue);
        if (slot.isUnlocked != wasUnlocked)
            RebuildArtifactStats();
        if (slot.isUnlocked && !wasUnlocked)
        {
            slot.BecomeNew();
            ArtifactButton(slot);
        }
        if (slot == currentSlotSelect)
            RefreshSelectedArtifact();
    }

    private void RefreshSelectedArtifact()
    {
        var slot = currentSlotSelect;
        var info = slot.artifactData.artifactInfo!;
        sheet.Show(ITEM_RARITY.Epic + (int)info.rarity, RarityWords[(int)info.rarity], info.artifactSprite, info.name, info.description);
        slot.Paint(sheet.picture);
        artifactMainIconImage.Sprite = info.artifactSprite;
        artifactMainIconImage.Fill = (float)slot.fragmentCount / slot.RequiredFragments;
        artifactEffect.Text = info.effect;

        artifactFragmentProgressRoot.Active = artifactBuyButton.Active = !slot.isUnlocked;
        ownedSeal.Active = slot.isUnlocked;
        artifactFragmentImage.Sprite = info.fragmentSprite;
        artifactFragmentText.Text = $"{slot.fragmentCount}/{slot.RequiredFragments}";
        artifactFragmentProgressFill.Fill = artifactMainIconImage.Fill;
        artifactPriceButton.Text = info.artifactPrice;
    }
}
