namespace Duskfable.Game;

/// <summary>Marks the way to the mailbox while a letter in it is unread or still holds something.</summary>
public class LetterMark : Component
{
    public Entity mark;

    protected override void Frame() =>
        mark.Active = InGameMailManager.Instance.Alive()?.Mails.Exists(mail => !mail.IsRead || mail.HoldsReward) == true;
}
