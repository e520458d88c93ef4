namespace Duskfable.Game;

/// <summary>
/// The hero: a ninja who runs, jumps, climbs, dashes, slashes and throws, steered by the play controls or the keys.
/// <para>
/// A frame: endless run, keys, timers, the shadow marker, the clone stack (<see cref="Frame"/>). A physics step: keys, flying swords, movement,
/// the slash's sweep, animation, camera, and the ends of timed states (<see cref="PhysicsStep"/>). Contacts (Contacts) and zones (Zones)
/// come after it and decide what he stands on for the next one.
/// </para>
/// </summary>
[Order(StartOrder.Hero)]
public partial class NinjaMovementScript : Component
{
    /// <summary>How many physics steps the run animation rests after a jump.</summary>
    private const int JumpPressSteps = 2;

    public static NinjaMovementScript Instance { get => field.Alive()!; private set; }

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        Stage.FadeIn();
        // He walks in from the left while the stage fades in.
        Btn_Right_bool = true;
        Btn_Left_bool = false;
        BtnRightTG = false;
        BtnLeftTG = false;
        PlayerSpeedtg = PlayerSpeed;
        canFi = isShieldItem = true;
        CharacterStatsInGame = CharacterStatsInGame.Instance;
        myRigid2D = Need<Body>();
        boxColl = Need<BoxCollider>();

        currentHp = WholeHp;
        ShowHp();

        stoping = true;
        tgbv = tgtrans = Time.Now - 1;
        timeToDash = timeToChem = timeToTrans = Time.Now;
        TakeCooldowns();
        _lead = new CameraLead(this);
        ActiveCheckpoint = Transform.Position;
        _squeeze = new Squeeze(myRigid2D, BodySize, dashLayer);
        _squeeze.BeginAt(ActiveCheckpoint);
        MakePlatformRoot();

        WallGripEmissionRate = 10;
        StopWallParticles();
        MySpriteOriginalScale = MySpriteOBJ.Scale;
        RightEulerAngles = ModelObj.Angles;
        caiXac = ragdollTotal.Alive()?.GetDown<XacChetChay>(withInactive: true)!;
        ChooseTransformedLook();
        TakeStagePerks();
        AnimatorController.Set("NewControl", ctrlStyle == ControlStyle.KieuMoi);
        InitHpBar();
        currentCloneStack = cloneMaxStack;
    }

    protected override void Frame()
    {
        if (IsRunInfinite)
            Btn_Right_bool = BtnRightTG = true;
        _keys.Read();
        if (walljump_count >= 0)
            walljump_count -= Time.Delta;
        HearWall();
        if (Checking && !IsGrounded)
        {
            Checking = false;
            RestoreHeldInputs();
        }
        CountSwordTimers(Time.Delta);
        UpdateBongDash();
        CountCloneTimers();
    }

    protected override void PhysicsStep()
    {
        _keys.Read(moves: true);
        FindEnemySpawn();
        if (!Freezz && !Checking)
            Move();
        _squeeze.Step(IsGrounded, WallTouch, dashing);
        if (chemming)
            SweepSlash();
        ShowMovement();
        _lead.Step();
        EndTimedStates();
        _pressing = Vector2.Zero;
    }

    private void TakeCooldowns()
    {
        var stage = Stage;
        DashCoolDown = stage.dashCoolDown;
        ChemCoolDown = stage.chemCoolDown;
        TransCoolDown = stage.transCoolDown;
        timeTrans += stage.transTime - MainEventsLog.PlainTransTime;
        timeBV = stage.timeBV;
    }

    private void TakeStagePerks()
    {
        if (Stage.t5SpeedTrans)
            PlayerSpeedTrans = 900;
        if (Stage.k9DayManh)
            pushForce = 2600;
        if (Stage.k10BoiNhanh)
            swimSpeed = 750;
    }

    private void HearWall()
    {
        var slides = WallTouch && !IsGrounded;
        if (slides == dangphattiengtreo)
            return;
        dangphattiengtreo = slides;
        if (slides)
            AudioSource_Wall.Alive()?.Play();
        else
            AudioSource_Wall.Alive()?.Stop();
    }

    private void CountCloneTimers()
    {
        if (currentCloneStack < cloneMaxStack && cloneCooldownTimer > 0)
        {
            cloneCooldownTimer -= Time.Delta;
            if (cloneCooldownTimer < 0 && Stage.CloneStacks.Alive() is { } text)
                text.Text = currentCloneStack.ToString();
        }
        if (afterCloneTimer <= 0)
            return;
        afterCloneTimer -= Time.Delta;
        if (afterCloneTimer > 0)
            return;
        Entity.Layer = GameLayers.Player;
        isCloning = false;
    }

    /// <summary>What ends by itself when its time has passed.</summary>
    private void EndTimedStates()
    {
        BVed = Stage.freezzPause = tgbv >= Time.Now;
        if (hurtTime < Time.Now)
        {
            isHurt = false;
            AnimatorController.Set("Hurt", false);
            if (!Swimming && !isTransing && !Flying && !Praying)
                PlayerSpeed = PlayerSpeedtg;
        }
        if (isTransing && tgtrans < Time.Now)
            bienhinhnguoc();
    }
}
