namespace Duskfable.Game;

/// <summary>The player's mailbox on a screen. Who closes it has read what lay in it.</summary>
public class LetterBox : Component
{
    public Letter template;
    /// <summary>Holds the letters.</summary>
    public Entity list;
    /// <summary>Says that there are none.</summary>
    public Entity nothing;
    /// <summary>By <see cref="ItemUniversalID"/>, and for all kinds after these the last one.</summary>
    public Sprite[] rewards = [];

    private readonly List<Entity> _letters = [];

    private static List<MailData> Mails => InGameMailManager.Instance.Alive()?.Mails ?? [];

    protected override void Enabled()
    {
        if (InGameMailManager.Instance is { } mailbox)
            mailbox.Changed += Show;
        Show();
    }

    protected override void Disabled()
    {
        if (InGameMailManager.Instance.Alive() is not { } mailbox)
            return;
        mailbox.Changed -= Show;
        foreach (var mail in mailbox.Mails.FindAll(mail => !mail.IsRead))
            mailbox.ReadMail(mail.Id);
    }

    private void Show()
    {
        foreach (var letter in _letters)
            letter.Destroy();
        _letters.Clear();

        foreach (var mail in Mails)
        {
            var letter = Scene.Copy(template.Entity, list);
            letter.Active = true;
            letter.Need<Letter>().Show(mail, Icon(mail));
            _letters.Add(letter);
        }
        nothing.Active = _letters.Count == 0;
    }

    private Sprite Icon(MailData mail) =>
        rewards[Enum.TryParse<ItemUniversalID>(mail.RewardItem, out var item) ? Math.Clamp((int)item, 0, rewards.Length - 1) : ^1];
}
