namespace Duskfable.Game;

/// <summary>One attack, as content describes it.</summary>
public class Attack_Info
{
    public string skillName = "";
    public float Attack_Distance, Attack_Time;
}
