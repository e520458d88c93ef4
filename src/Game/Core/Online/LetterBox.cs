namespace Duskfable.Game;

/// <summary>The player's mailbox: his letters in a list, and the open one beside it. A letter that lies open has been read.</summary>
public class LetterBox : Component
{
    public const float WordSize = 30;
    private const float SmallestWords = 16;

    /// <summary>A place of the list.</summary>
    public Letter template;
    public Entity list, nothing;

    /// <summary>The open letter.</summary>
    public Entity sheet;
    public Label title, words;
    /// <summary>What lies in it, and the button that takes it out.</summary>
    public Entity gift;
    public ReceiveItemSlot reward;
    public Claim claim;

    private readonly List<Letter> _letters = [];
    private string _open = "";

    private static InGameMailManager? Mailbox => InGameMailManager.Instance;

    protected override void Enabled()
    {
        Mailbox?.Changed += Show;
        _open = "";
        Show();
    }

    protected override void Disabled() => Mailbox?.Changed -= Show;

    public void Open(string mail)
    {
        _open = mail;
        Show();
    }

    /// <summary>Behind what he takes out, the next letter opens that holds something.</summary>
    public void Take()
    {
        if (Mailbox is not { } mailbox || mailbox.Mails.Find(mail => mail.Id == _open) is not { } mail)
            return;
        var place = mailbox.Mails.IndexOf(mail);
        mailbox.ClaimReward(mail);
        if (mailbox.Mails.Skip(place).Concat(mailbox.Mails.Take(place)).FirstOrDefault(mailbox.CanClaim) is { } next)
            Open(next.Id);
    }

    private void Show()
    {
        var mails = Mailbox?.Mails ?? [];
        var open = mails.Find(mail => mail.Id == _open) ?? mails.Find(mail => Mailbox!.CanClaim(mail)) ?? mails.Find(mail => !mail.IsRead)
            ?? mails.FirstOrDefault();
        _open = open?.Id ?? "";
        ShowList(mails);
        nothing.Active = open is null;
        sheet.Active = open is not null;
        if (open is not null)
            ShowSheet(open);
    }

    /// <summary>The places stay, and so does the one that the keys are on.</summary>
    private void ShowList(List<MailData> mails)
    {
        while (_letters.Count < mails.Count)
            _letters.Add(Scene.Copy(template.Entity, list).Need<Letter>());
        for (var i = 0; i < _letters.Count; i++)
        {
            _letters[i].Entity.Active = i < mails.Count;
            if (i < mails.Count)
                _letters[i].Show(mails[i], isOpen: mails[i].Id == _open);
        }
    }

    private void ShowSheet(MailData mail)
    {
        title.Text = mail.Title;
        Write(mail.Content);
        gift.Active = InGameMailManager.IsReward(mail.RewardItem, out var item) && mail.RewardAmount > 0;
        if (gift.Active)
            ShowGift(mail, item);
        if (!mail.IsRead)
            Mailbox?.ReadMail(mail.Id);
    }

    /// <summary>Whoever has much to say writes smaller, and not over the gift.</summary>
    private void Write(string text)
    {
        words.Text = text;
        words.FontSize = WordSize;
        while (words.TextSize.Y > words.Rect.Size.Y && words.FontSize > SmallestWords)
            words.FontSize--;
    }

    private void ShowGift(MailData mail, ItemUniversalID item)
    {
        ReceiveItemManager.Instance.Fill(reward, item, InGameMailManager.AmountOf(item, mail.RewardAmount));
        claim.Show(InGameMailManager.IsEmptied(mail));
        claim.button.Need<Button>().Usable = Mailbox?.CanClaim(mail) ?? false;
    }
}
