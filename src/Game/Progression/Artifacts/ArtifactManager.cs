using System.Diagnostics.CodeAnalysis;

namespace Duskfable.Game;

/// <summary>The shelf with all artifacts, the sheet about the chosen one, and the page of the pets.</summary>
[Order(StartOrder.MenuScreens)]
public partial class ArtifactManager : Component
{
    private const int Artifacts = 0;
    private const int Pets = 1;
    private static readonly string[] RarityWords = ["Purple", "Golden", "Red"];

    public static ArtifactManager Instance { get => field.Alive()!; private set; }

    public Room room;
    /// <summary>Shows one of the two pages.</summary>
    public TabStrip tabs;
    public Entity artifactPanel, petPanel;
    public ArtifactSlot[] artifactSlotArray = [];
    public Label countText;

    // The sheet: what it tells about the chosen one, and what stands there while none is.
    public Entity artifactKhoiUI, invitation;
    public ThingSheet sheet;
    /// <summary>The big picture.</summary>
    public Image artifactMainIconImage;
    public Label artifactEffect, artifactFragmentText, artifactPriceButton;
    public Entity artifactFragmentProgressRoot, artifactBuyButton;
    /// <summary>The seal on the sheet of one that is owned.</summary>
    public Entity ownedSeal;
    public Image artifactFragmentImage, artifactFragmentProgressFill;
    public Cheer cheer;

    internal ArtifactSlot? currentSlotSelect;

    public int currentTab => tabs.Selected;

    protected override void Created() => Instance = this;

    protected override void Enabled() => ArtifactProgress.ProgressChanged += OnArtifactProgressChanged;
    protected override void Disabled() => ArtifactProgress.ProgressChanged -= OnArtifactProgressChanged;

    protected override void Started()
    {
        AtfSpawnProgress.EnsureAllAssigned();
        InitSlots();
        RebuildArtifactStats();
        RefreshSelectedArtifact();
    }

    // ---- pages ----

    public void ArtifactTabButton() => tabs.Select(Artifacts);
    public void PetTabButton() => tabs.Select(Pets);

    public void CloseArtifact() => room.Close();

    /// <summary>The room was closed: it forgets the choice and leads home.</summary>
    public void RoomClosed()
    {
        currentSlotSelect.Alive()?.UnSelectArtifact();
        currentSlotSelect = null;
        RefreshSelectedArtifact();
        MenuUIManager.Instance?.MainMenuButton(MenuUIManager.Home);
    }

    // ---- the chosen one ----

    public void ArtifactButton(ArtifactSlot artifactSlot)
    {
        if (!TryGetArtifactInfo(artifactSlot, out _))
            return;
        if (currentSlotSelect != artifactSlot)
            currentSlotSelect.Alive()?.UnSelectArtifact();
        currentSlotSelect = artifactSlot;
        RefreshSelectedArtifact();
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.ButtonClick);
    }

    /// <summary>Pays for a whole artifact; once that is done, it is unlocked like any other.</summary>
    public void BuyArtifact()
    {
        if (currentSlotSelect is { } slot)
            IAPController.Instance?.BuyArtifact(slot.artifactData.SaveId);
    }

    public void CallBackBuyArtifact()
    {
        if (currentSlotSelect is { } slot)
            UnlockArtifactByIAP(slot.artifactData);
        else
            Log.Warn("CallBackBuyArtifact: chưa chọn Artifact nào.");
    }

    public static int UnlockArtifactByIAP(ArtifactData artifactData) => ArtifactProgress.UnlockArtifact(artifactData);

    public static bool TryGetArtifactInfo(ArtifactSlot? slot, [NotNullWhen(true)] out ArtifactInfo? info)
    {
        info = slot?.artifactData?.artifactInfo;
        return info is not null;
    }

    public ArtifactSlot? FindSlotBySaveId(string saveId) => saveId.Length == 0 ? null
        : Array.Find(artifactSlotArray, slot => TryGetArtifactInfo(slot, out var info) && info.SaveId == saveId);

    /// <summary>Reports mistakes of the list; one that is there twice still shows what it has.</summary>
    private void InitSlots()
    {
        var known = new HashSet<string>();
        for (var i = 0; i < artifactSlotArray.Length; i++)
        {
            var slot = artifactSlotArray[i];
            if (!TryGetArtifactInfo(slot, out var info))
            {
                Log.Warn($"Artifact slot {i} chưa được gán ArtifactData.");
                continue;
            }
            if (info.SaveId.Length == 0)
            {
                Log.Error($"Artifact slot {i} chưa có saveName hoặc name.");
                continue;
            }
            if (!known.Add(info.SaveId))
                Log.Error($"Trùng Artifact saveName: {info.SaveId}. Mỗi artifact phải có ID riêng.");
            ArtifactProgress.RegisterArtifactData(slot.artifactData);
            slot.SetProgress(ArtifactProgress.GetFragments(info.SaveId, slot.RequiredFragments));
        }
    }

    private void OnArtifactProgressChanged(string saveId, int previousValue, int newValue)
    {
        if (FindSlotBySaveId(saveId) is not { } slot)
            return;
        var wasUnlocked = slot.isUnlocked;
        slot.SetProgress(newValue);
        if (slot.isUnlocked != wasUnlocked)
            RebuildArtifactStats();
        if (slot.isUnlocked && !wasUnlocked)
            slot.BecomeNew();
        if (slot == currentSlotSelect)
            RefreshSelectedArtifact();
    }

    private void RefreshSelectedArtifact()
    {
        var isChosen = TryGetArtifactInfo(currentSlotSelect, out var info);
        artifactKhoiUI.Active = isChosen;
        invitation.Active = !isChosen;
        if (!isChosen)
            return;
        var slot = currentSlotSelect!;
        sheet.Show(ITEM_RARITY.Epic + (int)info!.rarity, RarityWords[(int)info.rarity], info.artifactSprite, info.name, info.description);
        artifactMainIconImage.Colour = slot.isUnlocked ? Color.White : Color.Black;
        artifactEffect.Text = info.effect;

        artifactFragmentProgressRoot.Active = artifactBuyButton.Active = !slot.isUnlocked;
        ownedSeal.Active = slot.isUnlocked;
        artifactFragmentImage.Sprite = info.fragmentSprite;
        artifactFragmentImage.Entity.Active = info.fragmentSprite is not null;
        artifactFragmentText.Text = slot.fragmentText.Text;
        artifactFragmentProgressFill.Fill = slot.fragmentProgressFill.Fill;
        artifactPriceButton.Text = info.artifactPrice;
    }
}
