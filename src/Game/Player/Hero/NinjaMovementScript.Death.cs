namespace Duskfable.Game;

/// <summary>Death, and the way back to the last checkpoint.</summary>
public partial class NinjaMovementScript
{
    private const float OutOfReach = 99999;
    private const float DeathProtection = 5;
    private const float RebirthProtection = 2;
    private const float BossRebirthProtection = 4;

    private static readonly string[] PosesOfLife = ["Dashing", "Chemming", "Duing", "Checking", "Swim", "Praying", "NgaNgua", "Ngoi", "Treo", "Stun"];
    private static readonly string[] TriggersOfLife =
        ["Fi", "Dash", "GoSwim", "GoPray", "GoFly", "DapCua", "Chem", "Du", "TiepDat", "DuDay", "PhiMoc"];

    /// <summary>The parts of an exploding corpse fly away from here.</summary>
    public Vector3 noPos;

    /// <summary>He dies of a cause: "" by a blow, "Trap", "Xien", "Ban", "Doc", "Bang", "Chay" or "KillZone".</summary>
    public void iDie(string d)
    {
        isDieing = true;
        HuyBong();
        // A hook that was thrown and never ridden would stay dead.
        if (duing && !actionDu)
            FreeHook(required: false);
        dashing = chemming = duing = Freezz = false;
        canFi = true;
        diePos = Transform.Position;
        camRig.Smoothness = horiOrigin;
        // At nothing the bar leaves him, fades where he died and goes back to the pool.
        hbar.UpdateBar(0);
        HpBar.Fill = 0;
        currentHpText.Text = "0";
        foreach (var pose in PosesOfLife)
            AnimatorController.Set(pose, false);
        foreach (var trigger in TriggersOfLife)
            AnimatorController.Reset(trigger);
        dayXich.Inactive();
        LeaveCorpse(d);
        ShowTrail(false);

        LeaveRoot();
        Transform.Position += new Vector3(0, OutOfReach, 0);
        camTarget.Position = diePos;
        Stage.PlayerDied(d);
        effController.PlayerDie();
        audioPlayer.PlayerDie(d);

        Checking = Pushing = Swimming = Flying = Praying = Sitting = Treoing = false;
        tgbv = Time.Now + DeathProtection;
        tgtrans = Time.Now;
        Stage.RemoveControl();
        StopMove();
        FollowHero(false);
        if (Stage.Life <= 0)
        {
            CallLater(nameof(iHetMang), 1);
            return;
        }
        CallLater(nameof(BackToCP), 2);
        CallLater(nameof(iReborn), 3.2f);
    }

    private void LeaveCorpse(string cause)
    {
        var place = Transform.Position;
        if (Swimming)
            caiXac.BoiAction(place);
        if (Sitting || Treoing)
            LeaveRagdoll();
        if (Swimming || Sitting || Treoing)
            return;
        if (!is2D)
        {
            caiXac.XienAction(place);
            return;
        }
        switch (cause)
        {
            case "Doc": caiXac.DocAction(place); break;
            case "Xien": caiXac.XienAction(place); break;
            case "Ban": caiXac.BanAction(place); break;
            case "Chay": caiXac.ChayAction(place); break;
            case "Bang": caiXac.BangAction(place); break;
            default: LeaveRagdoll(); break;
        }
    }

    private void LeaveRagdoll() =>
        Scene.Copy(PlayerLooksRight ? ragdoll1 : ragdoll2, Transform.Position, Transform.Rotation).Destroy(3);

    /// <summary>A corpse that an explosion has reached flies apart.</summary>
    public void NoBanhRagdoll(Vector3 vectortg)
    {
        var corpse = Scene.Copy(ragdollExp, vectortg, Transform.Rotation);
        corpse.Send("NoRagdoll", noPos);
        corpse.Destroy(4);
    }

    /// <summary>The camera goes to the checkpoint; he follows, still out of sight.</summary>
    public void BackToCP()
    {
        effController.HoiSinh(ActiveCheckpoint.X, ActiveCheckpoint.Y);
        StopMove();
        diePos = diePos.Y <= ActiveCheckpoint.Y ? ActiveCheckpoint + new Vector3(0, 5, 0) : ActiveCheckpoint;
        Transform.Position = ActiveCheckpoint with { Y = Transform.Position.Y };
        FollowHero(true);
    }

    public void iReborn()
    {
        CharacterStatsInGame.RebornEvent();
        HuyBong();
        currentHp = WholeHp;
        InitHpBar();
        ShowHp();
        timeToDash = timeToChem = timeToTrans = hurtTime = Time.Now;
        isHurt = false;
        AnimatorController.Set("Hurt", false);
        PlayerSpeed = PlayerSpeedtg;
        // Water and shrines have taken them.
        Stage.GetSkillsButton();
        Entity.Layer = GameLayers.Player;
        isTransing = false;
        Transformer.Active = false;
        ninjaroot.Active = true;

        Transform.Position = diePos = ActiveCheckpoint;
        _squeeze.BeginAt(ActiveCheckpoint);
        camTarget.Position = diePos;
        isDieing = false;
        canFi = true;
        tgbv = Time.Now + (Stage.isManDanhBoss ? BossRebirthProtection : RebirthProtection);
        CallLater(nameof(getct), 1.5f);
        caiXac.HideNow();
        Stage.ComeBackCP();
        audioPlayer.ComebackCP();
        myRigid2D.Velocity = Vector2.Zero;
        ShowTrail(true);
        StopMove();
        isShieldItem = true;
        FollowHero(true);
    }

    /// <summary>No lives left ("hết mạng").</summary>
    public void iHetMang() => Stage.HetMang();

    /// <summary>A revive was granted.</summary>
    public void HoiSinhLuon()
    {
        BackToCP();
        CallLater(nameof(iReborn), 1.2f);
    }

    public void EnterCheckPoint(Vector3 p)
    {
        ActiveCheckpoint = p;
        effController.EnterCP();
    }

    /// <summary>He will get up here, though no shrine has rung.</summary>
    public void RiseAt(Vector3 place) => ActiveCheckpoint = place;

    public void EnterCheckPoint2(Vector3 p) => EnterCheckPoint(p);

    /// <summary>A checkpoint that costs money.</summary>
    public void EnterCheckPointCash(Vector3 p)
    {
        EnterCheckPoint(p);
        effController.SumonBat(Transform.Position.X, Transform.Position.Y);
        Stage.TruPhiCheck();
    }
}
