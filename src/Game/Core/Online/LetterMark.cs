namespace Duskfable.Game;

/// <summary>Marks the way to the mailbox while a letter in it is unread or holds something to take.</summary>
public class LetterMark : Component
{
    public Entity mark;

    protected override void Frame() => mark.Active = InGameMailManager.Instance is { } mailbox && IsWorthALook(mailbox);

    private static bool IsWorthALook(InGameMailManager mailbox)
    {
        foreach (var mail in mailbox.Mails)
            if (mailbox.IsWorthALook(mail))
                return true;
        return false;
    }
}
