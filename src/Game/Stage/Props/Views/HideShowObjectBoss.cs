namespace Duskfable.Game;

/// <summary>Counts down to a fight, then puts the boss in the place of whoever announced him.</summary>
public class HideShowObjectBoss : HideShowObject
{
    private const float Beat = 1;

    public Label countdownText, fightText;
    public Entity? extraNPC;

    public void StartCountDown() => Run(Anhien());

    public override IEnumerator<Wait> Anhien()
    {
        if (extraNPC != null && extraNPC.Active)
        {
            extraNPC.Active = false;
            ShowEffect(extraNPC.Transform);
        }
        yield return Pause;

        countdownText.Entity.Active = true;
        for (var left = 3; left > 0; left--)
        {
            countdownText.Text = left.ToString();
            yield return Wait.Seconds(Beat);
        }
        fightText.Entity.Active = true;
        countdownText.Entity.Active = false;
        yield return Wait.Seconds(Beat);
        fightText.Entity.Active = false;
        Exchange();
    }
}
