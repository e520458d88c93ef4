namespace Duskfable.Game;

/// <summary>
/// The golden throw that finishes an enemy: it homes in on the head or body that he has offered. Without a target it flies straight and
/// strikes whatever comes. The hero has one for each side.
/// </summary>
public class FiTieuGolden : Component
{
    private const float FarthestFromCamera = 25;
    private const int Slash = 1;
    private const int BladeInBody = 2;
    private const int BladeInHead = 3;

    /// <summary>0 flies left and 1 right; any other keeps <see cref="dir"/> and does not move by itself.</summary>
    public int dirF;
    /// <summary>Units a second.</summary>
    public float maxSpeed = 30;
    public Vector2 dir;
    internal Transform mainCam;
    public int layer = GameLayers.ShotTargets;
    /// <summary>It ends then, in game time; and how many seconds that gives it.</summary>
    public float maxLifeTime = 3;
    internal float timeToLife;
    internal EffectController effectScript;
    public Transform? target;
    internal Transform? targetEnemyObj;
    internal int killStyle;

    protected override void Enabled() => timeToLife = Time.Now + maxLifeTime;

    protected override void Started()
    {
        mainCam = NinjaMovementScript.Instance.camRig.Transform;
        effectScript = MainEventsLog.Instance.effController;
        if (dirF is 0 or 1)
            dir = new Vector2(dirF == 0 ? -1 : 1, 0);
    }

    protected override void PhysicsStep()
    {
        var hit = Physics.Ray(Transform.Position.Flat(), dir, maxSpeed * Time.Delta, layer);
        if (!hit.Found || !Ends(hit))
            Fly(maxSpeed * Time.Delta);
        else
            An();
        if (MathF.Abs(Transform.Position.X - mainCam.Position.X) > FarthestFromCamera || Time.Now > timeToLife)
            An();
    }

    public void SetTarget(Transform ene, Transform target1, int kStyle)
    {
        targetEnemyObj = ene;
        target = target1;
        killStyle = kStyle;
    }

    /// <summary>The throw is over ("ẩn", hide); the other one flies straight from now on.</summary>
    public void An()
    {
        var hero = NinjaMovementScript.Instance;
        hero.FiGL.target = hero.FiGR.target = null;
        Entity.Active = false;
    }

    private void Fly(float step)
    {
        if (target != null)
            Transform.Position = Transform.Approach(Transform.Position, target.Position, step);
        else if (dirF is 0 or 1)
            Transform.Position += Transform.Right * (dirF == 0 ? -step : step);
    }

    /// <summary>Strikes what is ahead; false when the throw flies on through it.</summary>
    private bool Ends(in Hit hit)
    {
        var struck = hit.Entity!;
        switch (struck.Tag)
        {
            case GameTags.Enemy when target == null:
                Cut(hit);
                return true;
            case GameTags.Enemy when targetEnemyObj != struck.Transform:
                Stab(hit, struck.Transform);
                return false;
            case GameTags.Enemy when killStyle == Slash:
                Cut(hit);
                effectScript.KiemToe(target);
                return true;
            case GameTags.Enemy when killStyle is not (BladeInBody or BladeInHead):
                return false;
            case GameTags.Enemy or GameTags.Thit:
                var held = target.Alive() ?? struck.Transform;
                Stab(hit, held);
                effectScript.KiemCam(held);
                return true;
            default:
                if (struck.Tag != GameTags.PL)
                    struck.Send("Hit", hit.Point);
                Matter.Shed(struck, hit.Point);
                return true;
        }
    }

    private void Cut(in Hit hit)
    {
        hit.Entity!.Send("DashOver");
        effectScript.ToeMau(hit.Point.X, hit.Point.Y);
    }

    private void Stab(in Hit hit, Transform place)
    {
        hit.Entity!.Send("HitFiDao", place);
        effectScript.ToeMau(hit.Point.X, hit.Point.Y);
    }
}
