using static Duskfable.Game.Optional;

namespace Duskfable.Game;

/// <summary>The opening: the picture fades in while the hero walks, then the first cards are dealt.</summary>
public partial class MainEventsLog
{
    public void FadeIn()
    {
        RemoveControl();
        Blacken("FadeIn");
    }

    /// <summary>The black sheet over the stage comes or goes.</summary>
    private void Blacken(string movement)
    {
        Show(BlackScene);
        BlackSceneAnim = BlackSceneAnim.Alive() ?? BlackScene.Get<Animator>()!;
        BlackSceneAnim.Alive()?.Set(movement);
    }

    public void FadeInDone()
    {
        Hide(BlackScene);
        disableMove();
        ShowBuff();
        BeginHere();
    }

    /// <summary>The end of a fade without cards.</summary>
    public void FadeInDonelv1(int i)
    {
        if (i == 0)
            return;
        Hide(BlackScene);
        disableMove();
        GetControl();
        BeginHere();
    }

    /// <summary>Who has died before the picture is there is out of sight, and comes back where he was put.</summary>
    private void BeginHere()
    {
        if (!Hero.isDieing)
            Hero.ActiveCheckpoint = Hero.Transform.Position;
    }

    public void ShowBuff()
    {
        if (!DealsCards)
            GetControl();
        else if (!IsGoldDungeon && MapBuffManager.Instance is { } buffs
            && (buffs.khangBuff != KhangBuff.None || buffs.tangSatThuongBuff != TangSatThuongBuff.None))
        {
            // The hero shall not freeze behind the board.
            StageTime.Hold(nameof(buffPanel));
            Show(buffPanel);
            return;
        }
        Run(StartSelectAb(1));
    }

    public void TapToContinue()
    {
        StageTime.Release(nameof(buffPanel));
        Hide(buffPanel);
        Run(StartSelectAb(0.5f));
    }

    public IEnumerator<Wait> StartSelectAb(float t)
    {
        yield return Wait.Seconds(t);
        AbilityManagerUI.Instance.EnableSlotAbility();
    }
}
