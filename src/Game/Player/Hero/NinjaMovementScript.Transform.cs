namespace Duskfable.Game;

/// <summary>The transformation ("biến hình"): for some seconds he is another, faster, and enemies do not touch him.</summary>
public partial class NinjaMovementScript
{
    private const float PushOffWall = 1000;
    /// <summary>Ears and antlers stand so much higher than his hair, and his bar above them.</summary>
    private const float Ears = 0.8f;

    public void Button_Trans_press()
    {
        if (isTransing)
            bienhinhnguoc();
        else if (May(Forbids.Transform))
            bienhinhxuoi();
    }

    /// <summary>Into the other shape.</summary>
    public void bienhinhxuoi()
    {
        if (timeToTrans > Time.Now)
            return;
        effController.ToeTuyet(Transform.Position.X, Transform.Position.Y);
        PlayerSpeed = PlayerSpeedTrans;
        if (!Stage.t10VoDich)
            Log.Info("co A6");
        ShowTransformed(true);
        if (WallTouch)
            myRigid2D.AddForce(new Vector2(PushOffWall * Facing, 0));
        Entity.Layer = GameLayers.PlayerDash;
        isTransing = true;
        tgtrans = Time.Now + timeTrans;
        Stage.BienHinh(1);
        Stage.Trans2CoolDownFill(timeTrans);
    }

    /// <summary>And back.</summary>
    public void bienhinhnguoc()
    {
        timeToTrans = Time.Now + TransCoolDown;
        effController.ToeTuyet(Transform.Position.X, Transform.Position.Y);
        PlayerSpeed = Swimming ? swimSpeed : Flying ? flySpeed : isHurt ? hurtSpeed : Praying ? praySpeed : PlayerSpeedtg;
        ShowTransformed(false);
        if (!Freezz && !Checking && Flying)
        {
            myRigid2D.AddForce(new Vector2(0, forceUp));
            OpenUmbrella();
        }
        Entity.Layer = GameLayers.Player;
        isTransing = false;
        Stage.BienHinh(0);
        Stage.TransCoolDownFill(TransCoolDown, 0);
        CharacterStatsInGame.BienHinhXongEvent();
    }

    private void EndTransformation()
    {
        if (isTransing)
            bienhinhnguoc();
    }

    private void ShowTransformed(bool transformed)
    {
        Transformer.Active = transformed;
        ninjaroot.Active = !transformed;
        if (tempHealthBar != null)
            tempHealthBar.Transform.LocalPosition = new Vector3(0, transformed ? Ears : 0, 0);
        ShowTrail(!transformed);
    }

    private void ShowTrail(bool shown)
    {
        if (is2D && trainLine != null)
            trainLine.Active = shown;
    }

    /// <summary>The player has chosen one of the looks "T0" to "T11" in the menu; the first stands in for one that is not here.</summary>
    private void ChooseTransformedLook()
    {
        var chosen = Preferences.GetString("TransInUse");
        Transformer.Active = false;
        for (var i = 0; i < TransObj.Length; i++)
            TransObj[i].Active = chosen == $"T{i}";
        if (TransObj.Length > 0 && !Array.Exists(TransObj, look => look.Active))
            TransObj[0].Active = true;
    }
}
