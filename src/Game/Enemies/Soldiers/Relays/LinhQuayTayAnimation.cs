namespace Duskfable.Game;

public class LinhQuayTayAnimation : SoldierAnimation<LinhQuayTay>
{
    public AudioSource? audioS;
    public AudioClip[] audioclipQ = [];

    /// <summary>One turn ("xoay").</summary>
    public void Xoay()
    {
        if (audioclipQ.Length > 0)
            audioS.Alive()?.PlayOnce(Picker.Any(audioclipQ));
    }
}
