namespace Duskfable.Game;

/// <summary>The attack button: it works a prop in reach, else slashes ("chém") what is ahead, else throws ("phi").</summary>
public partial class NinjaMovementScript
{
    private const float SlashRadius = 1.4f;
    private const float ComboSeconds = 1;
    private const int LastCombo = 3;

    /// <summary>Nearer than this to whoever stands ahead, a slash carries him no farther: the next one finds its man, too. At 0 it always does.</summary>
    public float armsLength;

    internal float comboTime;
    internal int att;
    internal Transform? mocObj;

    private readonly List<Collider> _ahead = [], _slashed = [];

    public void Button_Attack_Press()
    {
        if (Stage.acting)
        {
            if (May(Forbids.Use))
                Stage.ActiveThisTarget();
        }
        else if (ChemAbility && timeToChem <= Time.Now && !WallTouch && May(Forbids.SlashBeforeThrow) && isEnemyFoward())
            BeginSlash();
        else if (CanThrow)
        {
            FiCoolDown = CharacterStatsInGame.GetAttackSpeed();
            BeginThrow();
        }
    }

    /// <summary>The button that only slashes.</summary>
    public void Button_Chem_press()
    {
        if (timeToChem <= Time.Now && May(Forbids.Slash))
            BeginSlash();
    }

    /// <summary>The button that only throws.</summary>
    public void Button_Fi_press()
    {
        if (CanThrow)
            BeginThrow();
    }

    private bool CanThrow => canFi && May(Forbids.Throw);

    /// <summary>Something to cut is ahead. The last thing found decides whether the slash pushes him, and whether a hook takes him along.</summary>
    public bool isEnemyFoward()
    {
        Physics.CircleAll(meleePos.Position.Flat(), SlashRadius, _ahead);
        var found = false;
        foreach (var collider in _ahead)
            switch (collider.Tag)
            {
                case GameTags.DaCanDuong or GameTags.MocBay:
                    chemVangRa = false;
                    isHaveMocBay = collider.Tag == GameTags.MocBay;
                    if (isHaveMocBay)
                        mocObj = collider.Transform;
                    found = true;
                    break;
                case GameTags.Enemy or GameTags.LinhXuong or GameTags.MocDay or GameTags.EnemyBV:
                    chemVangRa = !Sitting && !Treoing;
                    isHaveMocBay = false;
                    found = true;
                    break;
            }
        return found;
    }

    /// <summary>A rope hook is ahead.</summary>
    public bool isMocFoward()
    {
        Physics.CircleAll(meleePos.Position.Flat(), SlashRadius, _ahead, mocLayer);
        foreach (var collider in _ahead)
            if (collider.Tag == GameTags.MocDay)
            {
                mocObj = collider.Transform;
                return true;
            }
        return false;
    }

    // ---- the slash ----

    private void BeginSlash()
    {
        timeToChem = Time.Now + ChemCoolDown;
        Stage.ChemCoolDownFill(ChemCoolDown);
        Run(Slash());
    }

    private IEnumerator<Wait> Slash()
    {
        Btn_Jump_bool = batRaed = false;
        att = Time.Now - comboTime > ComboSeconds || att == LastCombo ? 0 : att + 1;
        comboTime = Time.Now;
        EndSomersault();
        AnimatorController.Set("Chemming", true);
        AnimatorController.Set("NumAtt", att);
        AnimatorController.Set("Chem");
        chemming = true;
        j2 = 2;
        myRigid2D.Velocity = Vector2.Zero;
        if (chemVangRa && May(Forbids.SlashStep))
            myRigid2D.AddForce(new Vector2(chemForce * Facing, 0));
        audioPlayer.ChemPlay();
        yield return Wait.Seconds(0.1f);

        if (isHaveMocBay && mocObj.Alive() is { } hook)
            hook.Entity.Send("Chem1Hit");
        yield return Wait.Seconds(chemTime - 0.1f);

        if (chemming)
        {
            Stop();
            chemming = false;
        }
        isHaveMocBay = false;
        TurnFigure(toHisBack: false);
        AnimatorController.Set("Chemming", false);
    }

    /// <summary>Every step of the slash; those it meets decide how often they take it.</summary>
    private void SweepSlash()
    {
        Physics.CircleAll(meleePos.Position.Flat(), SlashRadius, _slashed);
        if (StrikesOnlyBehind())
            TurnFigure(toHisBack: true);
        foreach (var collider in _slashed)
        {
            if (myRigid2D.Velocity.X * Facing > 0 && StandsInHisWay(collider))
                myRigid2D.Velocity = new Vector2(0, myRigid2D.Velocity.Y);
            if (IsInReach(collider))
                collider.Entity.Send("DashOver2", Transform.Position);
        }
    }

    /// <summary>The circle of a slash reaches a little past his back.</summary>
    private bool StrikesOnlyBehind()
    {
        var behind = false;
        foreach (var collider in _slashed)
        {
            if (collider.Tag != GameTags.Enemy || !IsInReach(collider))
                continue;
            if ((collider.Transform.Position.X - Transform.Position.X) * Facing >= 0)
                return false;
            behind = true;
        }
        return behind;
    }

    /// <summary>The slash is drawn where it strikes; he himself goes on facing forward.</summary>
    private void TurnFigure(bool toHisBack) => ninjaroot.Transform.LocalAngles = new Vector3(0, toHisBack ? 180 : 0, 0);

    /// <summary>An enemy whom he could pass; the others stop him by themselves.</summary>
    private bool StandsInHisWay(Collider collider) => collider.Entity.Layer == GameLayers.EnemyXuyen
        && (collider.Transform.Position.X - Transform.Position.X) * Facing is > 0 and var ahead && ahead < armsLength;

    /// <summary>The recoil of a parry ("bật ra"), once a slash. With the stage's perk it only pushes him a little.</summary>
    public void BatRa()
    {
        if (batRaed)
            return;
        batRaed = true;
        effController.MarkParry(meleePos.Position.X, meleePos.Position.Y);
        myRigid2D.Velocity = Vector2.Zero;
        var immune = Stage.a10MienBatRa;
        var force = immune ? 0.4f * BatRaForce : BatRaForce;
        myRigid2D.AddForce(new Vector2(-force * Facing, IsGrounded ? 0 : -force));
        if (!immune)
        {
            HoldFacing();
            AnimatorController.Set("Block");
            Checking = true;
        }
        Physics.CircleAll(meleePos.Position.Flat(), SlashRadius, _ahead);
        foreach (var collider in _ahead)
            if (collider != null)
                collider.Entity.Send("BatRa");
        if (!immune)
            Run(RecoverFromParry());
    }

    private IEnumerator<Wait> RecoverFromParry()
    {
        yield return Wait.Seconds(tgbthuong);
        Checking = false;
        RestoreHeldInputs();
    }

    /// <summary>The input of the side he faces is put in effect, so that he does not turn round.</summary>
    private void HoldFacing()
    {
        if (PlayerLooksRight)
            Btn_Right_bool = true;
        else
            Btn_Left_bool = true;
    }
}
