namespace Duskfable.Game;

/// <summary>He holds two swords ("cầm hai kiếm").</summary>
public class LinhCam2Kiem : Soldier
{
    public LinhCam2Kiem()
    {
        borderPush = 0.5f;
        JoinsArenas();
    }
}
