namespace Duskfable.Game;

/// <summary>A slot for one picked card. It lights up in the card's colour when the icon lands.</summary>
public class PickedSkillSlot : Component
{
    private const float PopSeconds = 0.2f;
    private const float PopScale = 0.35f;

    public Image frame, icon, glow;
    public UIParticles landingBurst;
    public Color emptyColor = new(0.28f, 0.31f, 0.38f, 0.7f), filledBaseColor = new(0.62f, 0.7f, 0.82f);
    public float restGlowAlpha = 0.35f;

    /// <summary>It shows a card.</summary>
    public bool IsFilled { get; private set; }

    public void SetEmpty()
    {
        IsFilled = false;
        StopAll();
        Transform.Scale = Vector3.One;
        frame.Colour = emptyColor;
        icon.Entity.Active = false;
        glow.Colour = new Color(glow.Colour, 0);
    }

    public void SetFilled(CardInfo info)
    {
        IsFilled = true;
        var colour = CardRarityColors.Get(info.rarity);
        frame.Colour = Color.Lerp(filledBaseColor, colour, 0.5f);
        icon.Sprite = info.icon;
        icon.Entity.Active = info.icon is not null;
        glow.Colour = new Color(colour, restGlowAlpha);
        landingBurst.tint = colour;
    }

    public void PlayLanding()
    {
        landingBurst.Play();
        this.Play(UITween.Run(PopSeconds, t => UITween.OutBack(t, 3), Pop));

        void Pop(float share)
        {
            var scale = 1 + PopScale * (1 - share);
            Transform.Scale = new Vector3(scale, scale, 1);
            glow.Colour = new Color(glow.Colour, MathHelper.Lerp(1, restGlowAlpha, MathHelper.Clamp(share, 0, 1)));
        }
    }
}
