using System.Globalization;

namespace Duskfable.Game;

/// <summary>One letter of the <see cref="LetterBox"/>, perhaps with something inside.</summary>
public class Letter : Component
{
    public Label title, words, amount;
    public Image reward;
    /// <summary>What lies inside, and the button that takes it out.</summary>
    public Entity gift;
    public Button take;

    private MailData _mail = null!;

    public void Show(MailData mail, Sprite icon)
    {
        _mail = mail;
        title.Text = mail.Title;
        words.Text = mail.Content;
        gift.Active = mail.HoldsReward;
        reward.Sprite = icon;
        amount.Text = mail.RewardAmount.ToString("N0", CultureInfo.InvariantCulture);
        take.Usable = InGameMailManager.Instance!.CanClaim(mail);
    }

    public void Take() => InGameMailManager.Instance.Alive()?.ClaimReward(_mail);
}
