namespace Duskfable.Game;

/// <summary>The jumper ("xương nhảy", jumping bones): one leap at the hero, and he bursts on whatever he touches.</summary>
public class XuongNhay : Skeleton
{
    /// <summary>The angle of his leap above the horizon, and its speed.</summary>
    public float gocBan = 45, force = 9;
    /// <summary>He has taken off: the next touch is his end.</summary>
    internal bool tutu;

    public XuongNhay()
    {
        isAlert = true;
        countsShots = true;
        keepsPatrol = true;
    }

    protected override void Enabled()
    {
        base.Enabled();
        tutu = false;
    }

    public override void ChargeToAttack()
    {
        if (SeesTarget(attackDistance - 0.5f))
            Leap();
    }

    protected virtual void Leap()
    {
        attacking = true;
        anim.Set("Attack");
        var angle = MathHelper.ToRadians(gocBan);
        myRigid!.Velocity = new Vector2(dir.X * MathF.Cos(angle), MathF.Sin(angle)) * force;
        Entity.Layer = GameLayers.EnemyLeap;
        Run(Arm());
    }

    /// <summary>The ground that he leaves doesn't count.</summary>
    private IEnumerator<Wait> Arm()
    {
        yield return Wait.EndOfFrame;
        tutu = true;
    }

    /// <summary>A blow sends him the other way, wherever it came from; when the hero has left his ground he first stands still.</summary>
    public override void HitBack()
    {
        Keu1Tieng();
        if (!IsHere(Hero.Transform.Position.Flat()))
        {
            HitIdle();
            return;
        }
        KeepWalking();
        GoBack();
    }

    public override void HitIdle()
    {
        StandStill(1);
        GoBack();
    }

    private void GoBack()
    {
        TurnBack();
        if (!attacking)
            TurnDirection();
    }

    protected override void ContactBegin(Contact contact)
    {
        if (!tutu || EnemyDead)
            return;
        if (contact.Entity.Tag == GameTags.Player)
            Hero.NinjaBiVo(Transform.Position);
        Fall();
    }

    /// <summary>There is more than bones in him.</summary>
    protected override void ShowCut() => Effects.ToeMau(Place.X, Place.Y);

    protected override void BlowUp(Vector3 centre)
    {
        ShowCut();
        Fall();
    }

    public override void iDied()
    {
        if (isAlreadyDie)
            return;
        Effects.ToeXuong(Place.X, Place.Y);
        Vanish();
    }
}
