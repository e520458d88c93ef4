namespace Duskfable.Content;

/// <summary>Whoever has reached the way out goes through it: his shadow runs off on the lit paper, smaller and smaller.</summary>
internal sealed class IntoTheLight : Component
{
    private const float Doorstep = 0.6f;
    private const float Seconds = 1.2f;
    private const float Near = 0.85f;
    private const float Far = 0.4f;
    private const float Sill = 0.32f;
    private const float Lintel = 1.6f;
    /// <summary>He is solid paper for so much of his way, and only then fades into the light.</summary>
    private const float Solid = 0.65f;
    private static readonly Color Dark = new(0x2B, 0x1B, 0x48);

    public CongChao gate = null!;

    private Puppet? _shadow;
    private float _way;

    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;

    protected override void Frame()
    {
        if (_shadow is not null)
            RunOff(_shadow);
        else if (gate.sended)
            Approach();
    }

    /// <summary>Also back, if a leap has carried him past it.</summary>
    private void Approach()
    {
        var ahead = Transform.Position.X - Hero.Transform.Position.X;
        var isThere = MathF.Abs(ahead) < Doorstep;
        (Hero.Btn_Right_bool, Hero.Btn_Left_bool) = (!isThere && ahead > 0, !isThere && ahead < 0);
        if (isThere && Hero.IsGrounded)
            Enter();
    }

    private void Enter()
    {
        Hero.NinjaVisualRoot.Entity.Active = false;
        Hero.Entity.Find("shadow")!.Active = false;
        MainEventsLog.Instance.HealthBarCanvas.Entity.Active = false;
        _shadow = new Puppet("hero") { Rim = Color.Transparent, Order = WorldOrder.Things + 1 };
        Entity.Holding(ThingKit.Place("shadow", 0, Sill).With(_shadow, new Animator { DefaultClip = "run" }));
        RunOff(_shadow);
    }

    private void RunOff(Puppet shadow)
    {
        var before = _way;
        _way = MathF.Min(1, _way + Time.Delta / Seconds);
        shadow.Transform.Scale = new Vector3(MathHelper.Lerp(Near, Far, _way));
        shadow.Colour = Dark * MathF.Min(1, (1 - _way) / (1 - Solid));
        // A stage has one: after a play of its own it may have gone already.
        if (before < Solid && _way >= Solid && Scene.First<LightHome>() is null)
            Entity.Holding(LightHome.Build(0, Lintel));
    }
}
