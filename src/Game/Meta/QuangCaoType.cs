namespace Duskfable.Game;

/// <summary>Where an advertisement ("quảng cáo") pays a reward.</summary>
public enum QuangCaoType
{
    Free_DM, Free_Gold, Free_Spin, Gold_Dungeon, Patrol, Premium_Spin, Reborn, Reroll, Run_Dungeon, Stamina,
    Run_Dungeon_HoiSinh, Gold_Dungeon_HoiSinh, Double_Run_Dungeon, Double_Gold_Dungeon, Free_Artifact,
}
