using System.Text.Json;
using System.Text.Json.Nodes;

namespace Duskfable.Game;

/// <summary>Listens to the player's mailbox once the player is known.</summary>
public partial class InGameMailManager : Component
{
    private const string Mailboxes = "user_mails";
    /// <summary>Letters that the player has emptied in this game, whether or not the mailbox knows it: an id a line.</summary>
    private const string Emptied = "emptiedLetters";
    /// <summary>Whoever writes a letter may slip on a key: no more than this comes out of one.</summary>
    private const int MostPieces = 100;
    /// <inheritdoc cref="MostPieces"/>
    private const int MostOfAnythingElse = 1_000_000;

    /// <summary>The one beside the player's account.</summary>
    public static InGameMailManager? Instance => FirebaseAuthController.Instance?.Get<InGameMailManager>();

    private string _currentUserId = "";
    private bool _isKnown;
    private IDisposable? _listening;
    /// <summary>Letters of which the mailbox is just hearing that they are empty. With every change it sends all letters again.</summary>
    private readonly HashSet<string> _telling = [];

    /// <summary>What lies in the mailbox.</summary>
    public List<MailData> Mails { get; private set; } = [];

    public event Action? Changed;

    protected override void Started()
    {
        var auth = FirebaseAuthController.Instance;
        if (auth == null)
            return;

        auth.OnLoginSuccess += SetupMailSystem;
        if (auth.CurrentUserId.Length > 0)
            SetupMailSystem(auth.CurrentUserId);
    }

    protected override void Destroyed()
    {
        _listening?.Dispose();
        if (FirebaseAuthController.Instance != null)
            FirebaseAuthController.Instance.OnLoginSuccess -= SetupMailSystem;
    }

    public void SetupMailSystem(string userId)
    {
        _currentUserId = userId;
        Log.Info("[Mail] Da nhan duoc User ID tu Auth. Bat dau tai hop thu...");
        StartListeningMails();
    }

    /// <summary>Listens to one mailbox at a time.</summary>
    public void StartListeningMails()
    {
        _listening?.Dispose();
        _isKnown = false;
        _listening = _currentUserId.Length == 0 ? null : Online.Database.Subscribe($"{Mailboxes}/{_currentUserId}", OnMailDataChanged);
    }

    public void OnMailDataChanged(JsonNode? mailbox, string? error)
    {
        if (error != null)
        {
            Log.Error("[Firebase] Loi lay du lieu mail: " + error);
            return;
        }

        var mails = new List<MailData>();
        if (mailbox is JsonObject entries)
            foreach (var (id, record) in entries)
                if (record is JsonObject mail)
                    mails.Add(new MailData(id, mail));
        UpdateMailBoxUI(mails);
    }

    public void UpdateMailBoxUI(List<MailData> mails)
    {
        Log.Info("[UI] So luong thu hien tai: " + mails.Count);
        Mails = mails;
        _isKnown = true;
        if (CloudSaving.IsCloudReady())
            TellEmptied();
        Changed?.Invoke();
    }

    /// <summary>Friends write when a stage is won. A new game hasn't won it yet, so there the letter is still to come.</summary>
    public void DeliverLetters()
    {
        if (!_isKnown || !CloudSaving.IsCloudReady())
            return;
        try
        {
            foreach (var (id, letter) in DataFiles.Read<Dictionary<string, FriendsLetter>>("letters"))
                Deliver(id, letter);
        }
        catch (FormatException mistake)
        {
            Log.Error($"Not all letters of friends come. {mistake.Message}");
        }
    }

    private void Deliver(string id, FriendsLetter? letter)
    {
        var progress = CloudSaving.Instance.levelProgress;
        if (letter is null || letter.after < 1 || letter.after > progress.Length)
            throw new FormatException($"data/letters.json: \"{id}\" needs the number of a stage as \"after\".");
        if (letter.reward_item.Length > 0 && !IsReward(letter.reward_item, out _))
        {
            var hint = Spelling.Hint(letter.reward_item, Enum.GetNames<ItemUniversalID>());
            throw new FormatException($"data/letters.json: \"{id}\" gives \"{letter.reward_item}\", which is no reward{hint}");
        }
        var isDue = progress[letter.after - 1] >= 0;
        if (isDue != Mails.Exists(mail => mail.Id == id))
            Online.Database.Set($"{Mailboxes}/{_currentUserId}/{id}", isDue ? JsonNode.Parse(Json.Write(letter)) : null);
    }

    public void ReadMail(string mailId)
    {
        if (_currentUserId.Length > 0)
            Online.Database.Set($"{Mailboxes}/{_currentUserId}/{mailId}/is_read", true);
    }

    /// <summary>A new game finds every letter as it came.</summary>
    public void SealAll()
    {
        foreach (var mail in Mails)
        {
            Online.Database.Set($"{Mailboxes}/{_currentUserId}/{mail.Id}/is_read", false);
            Online.Database.Set($"{Mailboxes}/{_currentUserId}/{mail.Id}/is_claimed", false);
        }
    }

    /// <summary>
    /// What cannot be granted here and now stays in its mail. So does a reward for somebody who has signed in during another one's game.
    /// </summary>
    public bool CanClaim(MailData mail) =>
        _currentUserId.Length > 0 && CloudSaving.IsCloudReady() && mail.HoldsReward && !IsEmptied(mail) && CanGrant(mail.RewardItem, out _);

    /// <summary>It is unread, or holds something that can be taken out.</summary>
    public bool IsWorthALook(MailData mail) => !mail.IsRead || CanClaim(mail);

    /// <summary>The player has what was in it.</summary>
    public static bool IsEmptied(MailData mail)
    {
        if (mail.IsClaimed)
            return true;
        foreach (var id in (CloudSaving.GetString(Emptied) ?? "").AsSpan().EnumerateLines())
            if (id.SequenceEqual(mail.Id))
                return true;
        return false;
    }

    /// <summary>
    /// Credits the reward. The disk takes it together with the note that the letter is empty, and only then does the mailbox hear of it: so
    /// the player has it once, whenever the game ends.
    /// </summary>
    public void ClaimReward(MailData mail)
    {
        if (!CanClaim(mail))
            return;
        AddRewardToInventory(mail.RewardItem, mail.RewardAmount);
        CloudSaving.SetString(Emptied, $"{CloudSaving.GetString(Emptied)}{mail.Id}\n");
        CloudSaving.FlushLocal();
        if (!Preferences.Refused)
            MarkClaimed(mail);
        Changed?.Invoke();
    }

    public void AddRewardToInventory(string item, long amount)
    {
        if (CanGrant(item, out var reward))
        {
            ReceiveItemManager.Instance.AddItemReward(reward, AmountOf(reward, amount), queueForPopup: true);
            ReceiveItemManager.Instance.OpenItemReceivePopUp();
            AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.ClaimSuccess);
        }
        Log.Info($"[Inventory] Da cong: {amount} {item}");
    }

    /// <summary>What a letter gives of the amount that it names.</summary>
    public static int AmountOf(ItemUniversalID reward, long amount) => (int)Math.Min(amount,
        reward is >= ItemUniversalID.ITEM_COMMON and <= ItemUniversalID.ITEM_UNIQUE ? MostPieces : MostOfAnythingElse);

    /// <summary>What the mailbox has not heard yet, or has forgotten, it hears now.</summary>
    private void TellEmptied() => Mails.FindAll(mail => !mail.IsClaimed && IsEmptied(mail)).ForEach(MarkClaimed);

    private void MarkClaimed(MailData mail)
    {
        if (!_telling.Add(mail.Id))
            return;
        Online.Database.Set($"{Mailboxes}/{_currentUserId}/{mail.Id}/is_claimed", true, error =>
        {
            _telling.Remove(mail.Id);
            if (error != null)
                Log.Warn($"[Mail] The mailbox doesn't know yet that mail {mail.Id} is empty: {error}");
        });
    }

    private static bool CanGrant(string item, out ItemUniversalID reward) => IsReward(item, out reward) && ReceiveItemManager.CanGrant(reward);

    /// <summary>Rewards go by name; a number is none.</summary>
    public static bool IsReward(string item, out ItemUniversalID reward) => Enum.TryParse(item, out reward) && Enum.GetName(reward) == item;
}
