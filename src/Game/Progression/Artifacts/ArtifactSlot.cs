namespace Duskfable.Game;

/// <summary>An artifact on its shelf: a shadow until all its fragments are found, with a bar that counts them.</summary>
public class ArtifactSlot : Component
{
    private const float DropHeight = 120;
    private const float DropSeconds = 0.3f;
    private const float WobbleSeconds = 0.9f;
    private const float WobbleDegrees = 12;
    private const int Wobbles = 3;

    public ArtifactData artifactData;
    public Image artifactIcon;
    public Entity frameSelect;
    /// <summary>Lies behind one that is owned.</summary>
    public Entity light;
    public Image fragmentProgressFill;
    public Label fragmentText;
    /// <summary>The colours of its shadow: while nothing was found, and after that.</summary>
    public Material unknown, begun;

    public int fragmentCount;
    public bool isUnlocked, isSelected;

    private bool _isNew;

    public int RequiredFragments => Math.Max(1, artifactData?.artifactInfo?.fragmentsRequired ?? ArtifactProgress.DefaultRequiredFragments);

    protected override void Created() => Need<Button>().Clicked.Add(SelectArtifact);

    protected override void Enabled()
    {
        if (_isNew)
            Run(Arrive());
    }

    /// <summary>Whoever looks away meanwhile finds it standing.</summary>
    protected override void Disabled()
    {
        StopAll();
        artifactIcon.Rect.AnchoredPosition = Vector2.Zero;
        artifactIcon.Rect.LocalAngles = Vector3.Zero;
    }

    public void SelectArtifact()
    {
        Mark(true);
        ArtifactManager.Instance?.ArtifactButton(this);
    }

    public void UnSelectArtifact() => Mark(false);

    /// <summary>It has just become whole: it drops onto its shelf as soon as somebody looks.</summary>
    public void BecomeNew()
    {
        _isNew = true;
        if (Entity.ActiveInScene)
            Run(Arrive());
    }

    public void SetProgress(int value)
    {
        fragmentCount = Math.Clamp(value, 0, RequiredFragments);
        isUnlocked = fragmentCount >= RequiredFragments;
        RefreshVisual();
    }

    public void RefreshVisual()
    {
        artifactIcon.Sprite = GetDisplaySprite();
        artifactIcon.Colour = isUnlocked ? Color.White : Color.Black;
        artifactIcon.Material = isUnlocked ? null : fragmentCount > 0 ? begun : unknown;
        light.Active = isUnlocked;
        fragmentText.Text = $"{fragmentCount}/{RequiredFragments}";
        fragmentProgressFill.Fill = (float)fragmentCount / RequiredFragments;
    }

    public Sprite? GetDisplaySprite() => artifactData?.artifactInfo?.artifactSprite;

    private void Mark(bool chosen)
    {
        isSelected = chosen;
        frameSelect.Active = chosen;
    }

    private IEnumerator<Wait> Arrive()
    {
        _isNew = false;
        var picture = artifactIcon.Rect;
        for (var passed = 0f; passed < DropSeconds; passed += Time.RealDelta)
        {
            picture.AnchoredPosition = new Vector2(0, DropHeight * (1 - Ease.In.At(passed / DropSeconds)));
            yield return Wait.Frame;
        }
        picture.AnchoredPosition = Vector2.Zero;
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.EquipItem);
        ArtifactManager.Instance.cheer.For(picture);
        for (var passed = 0f; passed < WobbleSeconds; passed += Time.RealDelta)
        {
            var left = 1 - passed / WobbleSeconds;
            picture.LocalAngles = new Vector3(0, 0, WobbleDegrees * left * left * MathF.Sin(MathF.Tau * Wobbles * (1 - left)));
            yield return Wait.Frame;
        }
        picture.LocalAngles = Vector3.Zero;
    }
}
