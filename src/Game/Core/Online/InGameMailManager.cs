using System.Text.Json.Nodes;

namespace Duskfable.Game;

/// <summary>Listens to the player's mailbox once the player is known.</summary>
public partial class InGameMailManager : Component
{
    private const string Mailboxes = "user_mails";

    /// <summary>The one beside the player's account.</summary>
    public static InGameMailManager? Instance => FirebaseAuthController.Instance.Alive()?.Get<InGameMailManager>();

    private string _currentUserId = "";
    private IDisposable? _listening;
    /// <summary>Rewards on their way: a second tap must not claim them again.</summary>
    private readonly HashSet<string> _claiming = [];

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
        Changed?.Invoke();
    }

    public void ReadMail(string mailId)
    {
        if (_currentUserId.Length > 0)
            Online.Database.Set($"{Mailboxes}/{_currentUserId}/{mailId}/is_read", true);
    }

    /// <summary>
    /// What cannot be granted here and now stays in its mail. So does a reward for somebody who has signed in during another one's game.
    /// </summary>
    public bool CanClaim(MailData mail) =>
        _currentUserId.Length > 0 && CloudSaving.IsCloudReady() && mail.HoldsReward && CanGrant(mail.RewardItem, out _);

    /// <summary>It is unread, or holds something that can be taken out.</summary>
    public bool IsWorthALook(MailData mail) => !mail.IsRead || CanClaim(mail);

    /// <summary>Marks the mail as claimed and then credits its reward.</summary>
    public void ClaimReward(MailData mail)
    {
        var claimed = $"{Mailboxes}/{_currentUserId}/{mail.Id}/is_claimed";
        if (!CanClaim(mail) || !_claiming.Add(claimed))
            return;

        Online.Database.Set(claimed, true, error =>
        {
            if (error == null && CanGrant(mail.RewardItem, out _))
            {
                AddRewardToInventory(mail.RewardItem, mail.RewardAmount);
                CloudSaving.FlushLocal(); // the letter is empty on the disk already
                return;
            }

            _claiming.Remove(claimed);
            if (error == null)
                Online.Database.Set(claimed, false); // the scene has changed meanwhile: nobody could take the reward
            else
                Log.Error($"[Mail] The reward of mail {mail.Id} could not be claimed: {error}");
        });
    }

    public void AddRewardToInventory(string item, long amount)
    {
        if (CanGrant(item, out var reward))
        {
            ReceiveItemManager.Instance.AddItemReward(reward, (int)Math.Min(amount, int.MaxValue), queueForPopup: true);
            ReceiveItemManager.Instance.OpenItemReceivePopUp();
            AudioManager.Instance.Alive()?.PlayVFXMusicUI(VFX_Music_UI.ClaimSuccess);
        }
        Log.Info($"[Inventory] Da cong: {amount} {item}");
    }

    private static bool CanGrant(string item, out ItemUniversalID reward) => IsReward(item, out reward) && ReceiveItemManager.CanGrant(reward);

    /// <summary>Rewards go by name; a number is none.</summary>
    public static bool IsReward(string item, out ItemUniversalID reward) => Enum.TryParse(item, out reward) && Enum.GetName(reward) == item;
}
