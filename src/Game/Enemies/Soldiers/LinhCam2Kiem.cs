namespace Duskfable.Game;

/// <summary>He holds two swords ("cầm hai kiếm").</summary>
public class LinhCam2Kiem : Soldier
{
    public LinhCam2Kiem()
    {
        watchDistance = 15;
        borderPush = 0.5f;
        JoinsArenas();
        corpseSeconds = 5;
        wonders = false;
    }

    /// <summary>A patrol that had to be squeezed stays as narrow for the rest of his life.</summary>
    public override void SetupTarget(Vector2 centre)
    {
        base.SetupTarget(centre);
        patrolRank = boInR.X - boInL.X;
    }

    /// <summary>The hero has left his ground: he looks round for its ends again ("tìm lại").</summary>
    public override void FindBoder()
    {
        base.FindBoder();
        if (HasPatrol)
            Log.Info("tim lai", this);
    }
}
