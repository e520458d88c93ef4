/*
 * Turns the rewards in the service's answer into gifts, through one table from an id to its log
 * words and its giving action. Accept calls Check, ShowPreview and Grant in that order, so a
 * nameless reward stops the answer before anything is given. Grant hands the gifts on one after
 * another and opens the board of rewards once at the end.
 */
namespace Duskfable.Game;

/// <summary>What the service may send. Its names are Vietnamese: key ("chìa khoá"), weapon ("vũ khí"), gold ("vàng"), purple ("tím"), blue ("xanh").</summary>
public partial class Redeem
{
    /// <summary>The most that a code gives of what is drawn one by one, and of days, which would run beyond the calendar.</summary>
    private const int MostOfAReward = 1_000_000;

    /// <summary>
    /// A slot's position is its material kind, the number in its material id and its offset among
    /// the tickets, so the order must stay in step with all three.
    /// </summary>
    private static readonly string[] Slots = ["vu khi", "armor", "belt", "glove", "necklace", "ring", "talisman", "headgear"];
    /// <summary>The colours of tickets, from legendary to rare.</summary>
    private static readonly string[] Colours = ["vang", "tim", "xanh"];

    /// <summary>
    /// Static fields are set in the order in which they stand, so this must stay below Slots and
    /// Colours, which ListRewards reads.
    /// </summary>
    private static readonly Dictionary<string, (string Words, Action<int> Give)> Rewards = ListRewards();

    private static Dictionary<string, (string Words, Action<int> Give)> ListRewards()
    {
        var rewards = new Dictionary<string, (string, Action<int>)>
        {
            ["coin"] = ("Add coin: ", Wallet(ItemUniversalID.GOLD)),
            ["diamond"] = ("Add diamond: ", Wallet(ItemUniversalID.GEM)),
            ["keyt"] = ("Add chia khoa tim: ", Wallet(ItemUniversalID.KEY_RARE)),
            ["noads"] = ("", AtMost(Wallet(ItemUniversalID.ADS))),
            ["material"] = ("", AtMost(Wallet(ItemUniversalID.MATERIAL))),
            ["artifact"] = ("Unlock artifact id: ", RedeemArtifact),
        };
        // Slot 5 gives material5 for rings; with colour 1 it gives ringtim, which is
        // Select_Weapon_Legendary + 1 * 8 + 5, so 13 further on.
        for (var slot = 0; slot < Slots.Length; slot++)
        {
            var name = Slots[slot];
            // The action runs after the loop has ended; with slot itself captured, each material
            // would get kind 8.
            var kind = slot;
            rewards[$"material{slot}"] = ($"Add material {name}: ", AtMost(amount => ReceiveItemManager.Instance.AddPopItemMaterial(amount, kind)));
            for (var colour = 0; colour < Colours.Length; colour++)
                rewards[name.Replace(" ", "") + Colours[colour]] = ($"Add {name} {Colours[colour]}: ",
                    Wallet(ItemUniversalID.Select_Weapon_Legendary + colour * Slots.Length + slot));
        }
        return rewards;
    }

    private static Action<int> Wallet(ItemUniversalID kind) => amount => ReceiveItemManager.Instance.AddPopUpItemQueue(kind, amount);

    /// <summary>
    /// An amount of 5,000,000 becomes 1,000,000, while 20 stays 20.
    /// </summary>
    private static Action<int> AtMost(Action<int> give) => amount => give(Math.Min(amount, MostOfAReward));

    /// <summary>What a prop by code should give is still open.</summary>
    private static void RedeemArtifact(int artifact) { }

    private static void Check(RedeemReward[] rewards)
    {
        foreach (var reward in rewards)
            if (reward is null || string.IsNullOrEmpty(reward.id))
                throw new FormatException("A reward has no name.");
    }

    private void ShowPreview(RedeemReward[] rewards)
    {
        var lines = rewards.Select(reward => $"{reward.id} x{reward.amount}").Prepend("You received:");
        claimPreviewText.Text = string.Join('\n', lines);
        Log.Info(claimPreviewText.Text);
    }

    private static void Grant(RedeemReward[] rewards)
    {
        foreach (var reward in rewards)
        {
            // Ids match in any case, so Coin finds coin. An unknown one is logged and skipped, and
            // the others are still given.
            if (!Rewards.TryGetValue(reward.id.ToLowerInvariant(), out var known))
            {
                Log.Warn($"Unknown reward: {reward.id} x{reward.amount}");
                continue;
            }
            if (known.Words.Length > 0)
                Log.Info(known.Words + reward.amount);
            known.Give(reward.amount);
        }
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
    }
}
