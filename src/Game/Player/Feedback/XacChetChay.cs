namespace Duskfable.Game;

/// <summary>The hero's corpse ("xác"), as each kind of death leaves it. One serves for all his deaths and waits hidden for the next.</summary>
public class XacChetChay : MaskWearer
{
    private static readonly int[] ShotPoses = [1, 3, 4, 6];

    // ---- set by content ----

    public Entity MySpriteOBJ;
    /// <summary>Green and red blood, sparks, flames, ice.</summary>
    public ParticleSystem MauXanh, MauDo, SetGiat, Lua, Bang;
    /// <summary>How strongly a burning corpse is pushed at first, and how fast the push dies away.</summary>
    public float ForceMove = 500, timeToMove = 1;

    internal bool startRun;
    internal NinjaMovementScript Hero;

    private Animator _anim = null!;
    private Body _body = null!;
    private Vector2 _startPos;
    private float _force;

    protected override void Started()
    {
        _startPos = Transform.Position.Flat();
        _anim = MySpriteOBJ.Need<Animator>();
        _body = Need<Body>();
        Hero = NinjaMovementScript.Instance;
        _force = ForceMove;
        base.Started();
        Entity.Active = false;
    }

    protected override void Frame()
    {
        if (!startRun)
            return;
        _body.AddForce(new Vector2(ForceMove * Time.Delta * (Hero.PlayerLooksRight ? 1 : -1), 0));
        ForceMove -= ForceMove * Math.Clamp(timeToMove * Time.Delta, 0, 1);
    }

    // ---- the ways to die ----

    /// <summary>Poison ("độc").</summary>
    public void DocAction(Vector3 p) => Lie(p, "Doc", MauXanh);

    /// <summary>Pierced ("xiên").</summary>
    public void XienAction(Vector3 p) => Lie(p, "Die", MauDo, pose: Rng.Int(1, 9));

    /// <summary>Shot ("bắn").</summary>
    public void BanAction(Vector3 p) => Lie(p, "Die", MauDo, pose: Picker.Any(ShotPoses));

    /// <summary>Burning ("cháy"): he still runs.</summary>
    public void ChayAction(Vector3 p)
    {
        Lie(p, "Chay", Lua, turned: true);
        startRun = true;
        _body.FreezeX = false;
        ForceMove = _force;
    }

    /// <summary>Frozen ("băng"), and bursts after a second.</summary>
    public void BangAction(Vector3 p)
    {
        Lie(p, "Bang", Bang);
        CallLater(nameof(NoBang), 1);
    }

    /// <summary>While he swam ("bơi").</summary>
    public void BoiAction(Vector3 p) => Lie(p, "Boi", null, pose: Rng.Int(0, 2));

    private void Lie(Vector3 place, string trigger, ParticleSystem? effect, int pose = 0, bool turned = false)
    {
        Transform.Position = place with { Z = 0 };
        Entity.Active = true;
        MySpriteOBJ.Transform.Scale = new Vector3(Hero.PlayerLooksRight != turned ? 1 : -1, 1, 1);
        _anim.Set("R", pose);
        _anim.Set(trigger);
        if (effect != null)
            effect.Play();
    }

    // ---- its end ----

    public void NoBang()
    {
        MainEventsLog.Instance.effController.ToeThitDong(Transform.Position.X, Transform.Position.Y);
        HideNow();
    }

    /// <summary>An explosion reaches it.</summary>
    public void Exp(Vector3 noP)
    {
        Hero.NoBanhRagdoll(Transform.Position);
        HideNow();
    }

    public void HideNow()
    {
        startRun = false;
        CancelCalls(nameof(NoBang));
        _body.FreezeX = true;
        Transform.Position = _startPos.Deep();
        foreach (var effect in (ReadOnlySpan<ParticleSystem>)[MauXanh, MauDo, SetGiat, Lua, Bang])
            if (effect != null)
                effect.Stop();
        Entity.Active = false;
    }
}
