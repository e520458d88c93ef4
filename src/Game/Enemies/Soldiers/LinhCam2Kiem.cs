namespace Duskfable.Game;

/// <summary>He holds two swords ("cầm hai kiếm").</summary>
public class LinhCam2Kiem : Soldier
{
    public LinhCam2Kiem()
    {
        borderPush = 0.5f;
        JoinsArenas();
    }

    /// <summary>The hero has left his ground: he looks round for its ends again ("tìm lại").</summary>
    public override void FindBoder()
    {
        base.FindBoder();
        if (HasPatrol)
            Log.Info("tim lai", this);
    }
}
