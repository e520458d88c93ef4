namespace Duskfable.Game;

/// <summary>One card with its two sides. The screen has it dealt, turned and taken away; it answers to the pointer itself.</summary>
public partial class CardView : Component
{
    private const string ShinePosition = "_ShinePos";

    public Button? button;
    /// <summary>What turns and swells.</summary>
    public RectTransform flipRoot;
    public Entity front, back;
    public Image frontFrame, icon;
    public Label nameText, descriptionText;
    public Image glow, flash;
    public Image? shine;
    public UIParticles revealBurst, selectBurst, idleSparkle;

    public Color frameBaseColor = new(0.62f, 0.7f, 0.82f);
    /// <summary>How much of the rarity's colour the frame takes on.</summary>
    public float frameRarityTint = 0.3f;
    public float restGlowAlpha = 0.3f, hoverGlowAlpha = 0.75f, hoverScale = 1.06f;
    public float enterDuration = 0.22f, flipHalfDuration = 0.08f, flipSettleDuration = 0.16f, rerollSpinDuration = 0.35f;

    private Group _group;
    private RectTransform _rect;
    private Vector2 _home;
    private Routine? _hover, _glow, _shine;
    private bool _interactable;

    public event Action<CardView>? Clicked;

    public CardInfo Data { get; private set; }
    public bool IsFaceUp { get; private set; }
    public TarvoAudio? Sfx { get; set; }

    /// <summary>Set by the screen, when nothing else moves.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            var wakes = value && !_interactable;
            _interactable = value;
            // The pointer may have waited here.
            if (wakes && button is { Hovered: true })
                PointerEntered();
        }
    }

    protected override void Created()
    {
        _group = Need<Group>();
        _rect = (RectTransform)Transform;
        _home = _rect.AnchoredPosition;
        if (shine is { Material: { } shared })
        {
            shine.Material = shared.Copy();
            shine.Material.Set(ShinePosition, -1);
        }
        if (button is null)
            return;
        button.Clicked.Add(Click);
        button.Entered.Add(PointerEntered);
        button.Left.Add(PointerLeft);
    }

    public void SetData(CardInfo data)
    {
        Data = data;
        icon.Sprite = data.icon;
        icon.Entity.Active = data.icon is not null;
        nameText.Text = (data.title ?? "").ToUpperInvariant();
        descriptionText.Text = data.description ?? "";
        var colour = CardRarityColors.Get(data.rarity);
        frontFrame.Colour = Color.Lerp(frameBaseColor, colour, MathHelper.Clamp(frameRarityTint, 0, 1));
        glow.Colour = new Color(colour, glow.Colour.A);
        revealBurst.tint = selectBurst.tint = idleSparkle.tint = colour;
    }

    /// <summary>Lays the card in its place, its back up.</summary>
    public void ResetFaceDown()
    {
        StopAll();
        _hover = _glow = _shine = null;
        IsFaceUp = Interactable = false;
        Turn(faceUp: false);
        flipRoot.Scale = Vector3.One;
        flipRoot.LocalRotation = _rect.LocalRotation = Quaternion.Identity;
        _rect.AnchoredPosition = _home;
        _rect.Scale = Vector3.One;
        _group.Alpha = 1;
        SetAlpha(glow, 0);
        SetAlpha(flash, 0);
        shine?.Material?.Set(ShinePosition, -1);
        idleSparkle.Stop(clear: true);
    }

    // ---- the pointer ----

    /// <summary>A card that is hidden under the pointer is left, too.</summary>
    private bool Answers => Interactable && IsFaceUp && Entity.ActiveInScene;

    public virtual void PointerEntered()
    {
        if (!Answers)
            return;
        AnimateHover(hoverScale);
        AnimateGlow(hoverGlowAlpha, 0.1f);
    }

    public virtual void PointerLeft()
    {
        if (!Answers)
            return;
        AnimateHover(1);
        AnimateGlow(restGlowAlpha, 0.15f);
    }

    private void Click()
    {
        if (Answers)
            Clicked?.Invoke(this);
    }

    // ---- helpers ----

    private void Turn(bool faceUp) => (front.Active, back.Active) = (faceUp, !faceUp);

    private static void SetAlpha(Graphic? graphic, float alpha)
    {
        if (graphic is not null)
            graphic.Colour = new Color(graphic.Colour, alpha);
    }
}
