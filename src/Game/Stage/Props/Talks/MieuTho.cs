namespace Duskfable.Game;

/// <summary>A shrine ("miếu thờ") with somebody who lives there.</summary>
public class MieuTho : Component
{
    public NPCScript NPC;

    public void DanDuong() => NPC.DanDuong();
    public void StartTalk() => NPC.StartTalk();
}
