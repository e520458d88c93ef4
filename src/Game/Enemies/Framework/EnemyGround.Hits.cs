namespace Duskfable.Game;

/// <summary>Its plain strike, and what blows, dashes, blasts and shields do to it.</summary>
public partial class EnemyGround
{
    private const float DashGap = 0.4f;
    protected const float SlashGap = 0.35f;
    private const float DazeSeconds = 1;
    private const float LongDazeSeconds = 1.3f;
    private const float EmoteSeconds = 1;
    private const float ShieldFadeSeconds = 2;

    /// <summary>A blade robs an enemy of its senses for so long.</summary>
    private const float ReelSeconds = 0.34f;
    /// <summary>The speed with which a blade throws an enemy back at first.</summary>
    private const float SlideSpeed = 7;
    /// <summary>The share of a slide's speed that each step leaves.</summary>
    private const float SlideLeft = 0.8f;
    /// <summary>Any slower, and a slide is over.</summary>
    private const float SlideEnd = 0.5f;

    /// <summary>A protector's shield covers it ("bảo vệ").</summary>
    internal bool BVed;
    /// <summary>It forgets a hero who has dashed through it.</summary>
    [OnMap] public bool lostTarget;
    /// <summary>The last blow came from behind.</summary>
    internal bool isBackHit;
    internal float timeBiChem;
    /// <summary>How far ahead of its middle its blow hurts: hardly beyond the point of its weapon. 0: a unit farther than where it begins one.</summary>
    public float bladeReach;
    /// <summary>The place over its head where feelings show.</summary>
    public Transform BieuCam;
    internal ParticleSystem? bvPar;
    internal Entity? parTG;

    /// <summary>How the hero dies of its blow: see <see cref="NinjaMovementScript.iDie"/>.</summary>
    protected virtual string BlowCause => "";

    private float _slide;

    /// <summary>Whoever has learnt to dash well robs them of their senses for longer.</summary>
    private float DazedFor => Stage.d5LossTarget ? LongDazeSeconds : DazeSeconds;

    protected bool IsStruckFromBehind => LooksLeft ? hitPosition.X > Transform.Position.X : hitPosition.X < Transform.Position.X;

    protected float BladeReach => bladeReach > 0 ? bladeReach : attackDistance + 1;

    /// <summary>One blow with the blade, at the moment its movement says.</summary>
    public virtual void Chem1Hit()
    {
        Stage.EnemyChemK();
        Strike(BladeReach);
    }

    /// <summary>Hurts whoever stands ahead within reach.</summary>
    protected void Strike(float reach)
    {
        hit = Physics.Ray(Eye, dir, reach, Targetlayer);
        Hurt(hit);
    }

    /// <summary>Whoever of his was met: the hero, or a clone.</summary>
    protected void Hurt(in Hit met)
    {
        if (met.Collider is { Tag: GameTags.PlayerClone })
            met.Entity!.GetUp<HeroClone>()?.CloneGetHit();
        if (met.Collider is not { Tag: GameTags.Player })
            return;
        var effects = EffectController.Instance;
        var place = met.Point;
        if (Hero.BVed)
            effects.ToeLua(place.X, place.Y);
        else if (!Hero.dashing)
        {
            var health = Hero.currentHp;
            Wound();
            // A hero who dodged the blow does not bleed.
            if (Hero.currentHp < health)
                effects.ToeMau(place.X, place.Y);
        }
    }

    /// <summary>What its blow takes of the hero.</summary>
    protected virtual void Wound() => Hero.NinjaTakeDamage(enemyDamage, Place, this, false, BlowCause);

    public override void Hit(int damage, Vector3 backHitPosition, bool isMainDMG, bool isChacChanCrit, bool isChetChemPri, bool isDashChet, bool isHit)
    {
        // Whoever guards himself neither cries nor turns.
        if (!Lets(HitKind.Blow, damage) || EnemyDead)
            return;
        if (BVed)
            hitPosition = backHitPosition;
        else
        {
            base.Hit(damage, backHitPosition, isMainDMG, isChacChanCrit, isChetChemPri, isDashChet, isHit);
            KeepWalking();
        }
        HitBack();
    }

    /// <summary>
    /// Knockback, over its own ground: it loses what it was about to do, but not the pause after that. A dash dazes it for longer, so that the hero
    /// has time to come back at it from behind.
    /// </summary>
    protected override void Reel(bool isDash)
    {
        HitStun(isDash ? DazedFor : ReelSeconds);
        if (stunning)
            _slide = SlideSpeed * Hero.Facing;
    }

    private void Slide()
    {
        if (_slide == 0)
            return;
        var place = Transform.Position;
        Transform.Position = place with { X = place.X + RoomFor(_slide * Time.StepDelta) };
        _slide = MathF.Abs(_slide) < SlideEnd ? 0 : _slide * SlideLeft;
    }

    /// <summary>As much of a way as its ground allows: nobody is pushed over an edge.</summary>
    private float RoomFor(float way)
    {
        var x = Transform.Position.X;
        return way < 0 ? -Math.Clamp(x - boOutL.X - EdgeMargin, 0, -way) : Math.Clamp(boOutR.X - EdgeMargin - x, 0, way);
    }

    /// <summary>Cries, and turns to whoever struck it from behind.</summary>
    public virtual void HitBack()
    {
        Keu1Tieng();
        if (isFreeze || canSeePlayer)
            return;
        SetupTarget(Place);
        KeepWalking();
        isBackHit = IsStruckFromBehind;
        if (isBackHit)
            target = LooksLeft ? boInR : boInL;
        if (!attacking)
            TurnDirection();
    }

    public override void DashOver()
    {
        if (EnemyDead && !BVed || Time.Now <= timeBiChem + DashGap)
            return;
        timeBiChem = Time.Now;
        if (BVed)
        {
            EffectController.Instance.ToeLua(Place.X, Place.Y);
            return;
        }
        base.DashOver();
        KeepWalking();
    }

    /// <summary>The hero's slash. From behind it is perfect, and may take the head.</summary>
    public override void DashOver2(Vector3 position)
    {
        if (Time.Now <= timeBiChem2 + SlashGap)
            return;
        var isBehind = !isSuperBoss && (LooksLeft ? position.X > Place.X : position.X < Place.X);
        if (isBehind && CanBeHeadShot && Stats.isDashXongDuocHeadShot)
        {
            Stats.isDashXongDuocHeadShot = false;
            if (Profile.dashXongDuocHeadShotRate > Rng.Int(0, 100))
            {
                HitDashHeadShotArtifact();
                isDashChetCheck = true;
                return;
            }
        }
        if (!isBehind)
            Hit(SwordDamage, position, isMainDMG: true, isChacChanCrit: false, isChetChemPri: true, isDashChet: false, isHit: false);
        else if (CanBeHeadShot && Stats.isBienhinhXongChemHeadShot && Rng.Int(0, 100) < ArtifactManagerStats.Instance.artifactBienHinhXongHeadshotPhanTram)
            HitDashHeadShotArtifact();
        else
            HitPefect(SwordDamage);
        FeelElementsOfBlade(isDash: false);
        Stats.isBienhinhXongChemHeadShot = false;
        timeBiChem2 = Time.Now;
    }

    /// <summary>An explosion nearby. It tears a corpse apart, and a shield holds it off.</summary>
    public override void Exp()
    {
        if (!EnemyDead)
        {
            if (!BVed)
                HitNormal();
        }
        else if (!ChetNo && canBurst)
        {
            EffectController.Instance.ToeThit(Place.X, Place.Y);
            DespawnDelay();
        }
    }

    /// <summary>Dazed ("mất hút"): the hero began a dash in front of it and is gone.</summary>
    public virtual void MatHut(Vector2 bdPos)
    {
        if (EnemyDead || matting || (LooksLeft ? bdPos.X >= Place.X : bdPos.X <= Place.X))
            return;
        matting = true;
        mattingTime = Time.Now + DazedFor;
        anim.Set("Matting", true);
        anim.Set("Mat");
        if (BieuCam != null)
            Scene.Copy(Prefabs.Get("BieuCam/Cham Hoi"), BieuCam.Position).Destroy(EmoteSeconds);
        LoseDasher();
    }

    /// <summary>Whoever dashes past it along the ground is gone.</summary>
    protected void LoseDasher()
    {
        if (lostTarget && Hero.IsGrounded && Hero.dashing)
            Forget();
    }

    public virtual void HitStun(float t)
    {
        if (EnemyDead)
            return;
        stunning = true;
        stunningTime = Time.Now + t;
        anim.Set("Stunning", true);
        anim.Set("Stun");
    }

    /// <summary>Stops and looks to where the hero is.</summary>
    public virtual void HitIdle()
    {
        StandStill(1);
        SetupTarget(Place);
        target = Hero.Transform.Position.X > Place.X ? boInR : boInL;
        TurnDirection();
    }

    // ---- a protector's shield ----

    /// <summary>Not even with a slash that finds its way round the shield.</summary>
    internal override bool TakesElements => !BVed && base.TakesElements;

    public virtual void BaoVeAnh()
    {
        BVed = true;
        Entity.Tag = GameTags.EnemyBV;
        if (particleHolderXuong == null || parTG != null)
            return;
        parTG = Scene.Copy(Prefabs.Get("Particle/BVParticle"), particleHolderXuong.Position);
        parTG.Transform.Attach(particleHolderXuong);
        bvPar = parTG.Get<ParticleSystem>();
        bvPar?.Play();
    }

    /// <summary>Nobody protects it any longer ("thôi", to stop).</summary>
    public void ThoiBaoVe()
    {
        bvPar.Alive()?.Stop();
        parTG.Alive()?.Destroy(ShieldFadeSeconds);
        bvPar = null;
        parTG = null;
        if (WardFade > 0)
            CallLater(nameof(ThoiBV), WardFade);
        else
            ThoiBV();
    }
}
