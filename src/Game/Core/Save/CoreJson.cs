using System.Runtime.CompilerServices;
using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>The records of the save.</summary>
[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(int[]))]
[JsonSerializable(typeof(bool[]))]
[JsonSerializable(typeof(OnlineSettings))]
[JsonSerializable(typeof(Dictionary<string, FriendsLetter>))]
[JsonSerializable(typeof(CampaignInfo))]
[JsonSerializable(typeof(SketchBook))]
[JsonSerializable(typeof(Dictionary<string, BossInfo>))]
[JsonSerializable(typeof(RedeemRequest))]
[JsonSerializable(typeof(RedeemReply))]
[JsonSerializable(typeof(RedeemReward[]))]
[JsonSerializable(typeof(List<RedeemCode>))]
[JsonSerializable(typeof(List<string>))]
[JsonSerializable(typeof(List<ItemSave>))]
[JsonSerializable(typeof(QuestSaveData))]
[JsonSerializable(typeof(NPCProfileReadStateData))]
[JsonSerializable(typeof(PendingQuestCloudDeleteData))]
[JsonSerializable(typeof(AtfSpawnTable))]
[JsonSerializable(typeof(List<TalentData>))]
[JsonSerializable(typeof(TalentInfo[]))]
[JsonSerializable(typeof(Dictionary<string, ItemData[]>))]
[JsonSerializable(typeof(ShopGoods))]
[JsonSerializable(typeof(ArtifactInfo[]))]
[JsonSerializable(typeof(Older.OlderGoods))]
[JsonSerializable(typeof(MissionPlan))]
[JsonSerializable(typeof(List<Mission>))]
[JsonSerializable(typeof(List<ItemPatrolInfo>))]
[JsonSerializable(typeof(Dictionary<string, RewardData[]>))]
[JsonSerializable(typeof(QuestFile))]
[JsonSerializable(typeof(Dictionary<string, NpcIdleLook>))]
[JsonSerializable(typeof(Dictionary<string, float[][]>))]
public sealed partial class CoreJson : JsonSerializerContext
{
#pragma warning disable CA2255 // whoever reads a record first must find it known
    [ModuleInitializer]
    internal static void Register() => Json.Use(Default);
#pragma warning restore CA2255
}
