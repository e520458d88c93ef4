namespace Duskfable.Game;

/// <summary>What each of his skills does when its movement strikes ("chém").</summary>
public partial class Enemy_BossHades
{
    private const float StrikeDelay = 0.1f;
    private const float RowAway = 6.5f;
    private const float SpikeAway = 5.3f;
    private const float SpikeDepth = 2.3f;
    private const float BallsBeside = 5;
    private const float SideFire = 25;
    private const int Slashes = 3;
    private const int LastFire = 4;

    /// <summary>How often his movement has struck.</summary>
    public int currentAttack;

    /// <summary>What is seen of each stroke, how it is turned and placed, and where it strikes.</summary>
    public Entity[] combo1Slash = [];
    public Vector3[] anglesCombo2Right = [], positionCombo2Right = [], anglesCombo2Left = [], positionCombo2Left = [], attackPosY = [];
    public float meleeDistance = 2;
    /// <summary>The wave that ends his strokes, where it starts, and the thrust from which it runs.</summary>
    public Entity redWaveVFX, chocAttack;
    public EnemyColliderDamage redWaveCollider;
    public Transform redWavePosition;

    /// <summary>Brushes to both sides of where he comes down; his whirl, and the stamp after it.</summary>
    public Entity spikeNhieu, xoayXoayVFX, spikeAttack3;

    /// <summary>The rain of balls; they hurt as he does.</summary>
    public Entity cauRoiChongVFX;
    public int totalCauRoiChong = 8;
    public float coolDownCauRoi = 0.4f;
    public bool isCauRoi;

    public CeberusHadesWeapon ceberusHadesWeapon;
    /// <summary>The hand that throws fire, and the fire.</summary>
    public ParticleSystem NoSkillParticle;
    public Entity tronDoVFX;

    public void Chem()
    {
        if (isCombo1)
        {
            Stroke();
            return;
        }
        if (isSkillBay)
            RaiseBrushes();
        else if (isAttack3)
            Whirl();
        else if (isSkill4)
            Run(GoiCauRongChongVFX());
        else if (isGoiCeberus)
            ceberusHadesWeapon.SetStateAttack();
        else if (isBayDap && !isTuSkillChung)
            ThrowFire();
        else
            return;
        currentAttack++;
    }

    /// <summary>Three strokes; each further one lets a wave run.</summary>
    private void Stroke()
    {
        if (currentAttack == Slashes)
        {
            LetWaveRun(redWaveVFX, redWavePosition, chocAttack);
            return;
        }
        var (angles, positions) = LooksLeft ? (anglesCombo2Left, positionCombo2Left) : (anglesCombo2Right, positionCombo2Right);
        attackPoint.LocalPosition = attackPosY[currentAttack];
        var stroke = combo1Slash[currentAttack];
        stroke.Transform.LocalAngles = angles[currentAttack];
        stroke.Transform.LocalPosition = positions[currentAttack];
        stroke.Active = true;
        CallLater(nameof(AttackRaycast), StrikeDelay);
        currentAttack++;
    }

    public void AttackRaycast() => Harm.Around(attackPoint.Position.Flat(), meleeDistance, enemyDamage, Transform.Position.Flat(), this, Targetlayer);

    private void RaiseBrushes()
    {
        CallRow(RowAway, 0);
        CallRow(-RowAway, 180);
    }

    private void CallRow(float beside, float turned) =>
        Call(spikeNhieu, new Vector3(Transform.Position.X + beside, spawnY, 0)).Transform.Angles = new Vector3(0, turned, 0);

    private void Whirl()
    {
        if (currentAttack == 0)
            xoayXoayVFX.Active = true;
        else if (currentAttack == 1)
            Call(spikeAttack3, Ahead(SpikeAway, -SpikeDepth)).Transform.Angles = Facing;
    }

    private IEnumerator<Wait> GoiCauRongChongVFX()
    {
        isCauRoi = true;
        for (var i = 0; i < totalCauRoiChong; i++)
        {
            Pool.Spawn(cauRoiChongVFX, new Vector3(Hero.Transform.Position.X + Rng.Float(-BallsBeside, BallsBeside), spawnY, 0));
            yield return Wait.Seconds(coolDownCauRoi);
        }
        isCauRoi = false;
    }

    private Vector3 UnderHero => Hero.Transform.Position with { Y = spawnY + Depth };

    /// <summary>At the ground under the hero. The last time also to both sides, and never upwards.</summary>
    private void ThrowFire()
    {
        SetLookTarget();
        var hand = NoSkillParticle.Transform;
        Aim(hand, UnderHero);
        NoSkillParticle.Entity.Active = true;
        NoSkillParticle.Play();
        var angle = hand.LocalAngles.Z;
        if (currentAttack == LastFire)
        {
            angle = Math.Min(0, angle);
            Loose(tronDoVFX, hand.Position, angle - SideFire);
            Loose(tronDoVFX, hand.Position, angle + SideFire);
        }
        Loose(tronDoVFX, hand.Position, angle);
    }
}
