namespace Duskfable.Game;

/// <summary>What crates and jars share: the stage hides something in them, and whoever breaks them gets it.</summary>
public abstract class Jar : Component
{
    private const float LootForce = 1000;

    /// <summary>0 takes part in the stage's loot, 1 holds a bomb, 2 something special.</summary>
    public int loai;
    public Entity? spec;
    public int gold;
    internal bool CoTien, CoAb;

    private bool _broken;

    protected override void Started()
    {
        if (loai == 0)
            MainEventsLog.Instance.BinhRegester(Entity);
    }

    // ---- what the stage puts in ("cấp", grant) ----

    public void CapAb() => CoAb = true;
    public void CapBoom() => loai = 1;

    public void CapTien(int amount)
    {
        gold = amount;
        CoTien = true;
    }

    // ---- what breaks it ----

    public void Hit() => Break(shows: false);
    public void Hit2() => Break(shows: false);
    public void DashOver() => Break(shows: true);
    public void DashOver2() => Break(shows: true);
    public void Exp() => Break(shows: true);

    private void Break(bool shows)
    {
        if (_broken)
            return;
        _broken = true;
        if (shows)
            ShowBreaking(MainEventsLog.Instance.effController, Transform.Position.X, Transform.Position.Y);
        BungLua();
        Entity.Destroy();
    }

    protected abstract void ShowBreaking(EffectController effects, float x, float y);

    /// <summary>What is in it besides money and abilities.</summary>
    protected virtual Entity? Other(MainEventsLog stage) => null;

    /// <summary>Bursts ("bung") and throws out what it held.</summary>
    public void BungLua()
    {
        var stage = MainEventsLog.Instance;
        if (loai == 2)
        {
            if (spec != null)
                Scene.Copy(spec, Transform.Position);
            return;
        }
        if (loai == 1)
        {
            Throw(stage.QuaBoomObj, Quaternion.CreateFromYawPitchRoll(0, 0, MathHelper.ToRadians(Rng.Int(0, 360))));
            return;
        }
        Throw(CoAb ? stage.AbiObj : CoTien ? stage.TuiTienObj : Other(stage));
    }

    private void Throw(Entity? loot, Quaternion? turn = null)
    {
        if (loot != null)
            Toss.Up(Scene.Copy(loot, Transform.Position, turn), LootForce);
    }
}
