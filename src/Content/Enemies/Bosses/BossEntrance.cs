namespace Duskfable.Content;

/// <summary>Leads from the hero's first step into the arena to the open gate.</summary>
internal sealed class BossEntrance : HeroTrigger
{
    private const float Standing = BossKit.Root + 0.1f;
    private const float BeforeCard = 0.5f;
    private const float GateSeconds = 2.4f;
    private const float LightSeconds = 2.8f;
    /// <summary>An older boss lies there, and so does his empty bar for a while.</summary>
    private const float BarSeconds = 3;
    /// <summary>A floor that the boss set on fire just before he fell burns so long.</summary>
    private const float SafeSeconds = 5.5f;
    /// <summary>So far from the last boss he is seen whole.</summary>
    private const float InSight = 9;

    public Entity boss = null!;
    /// <summary>The end of the hall, which opens when the boss has fallen.</summary>
    public Animator barrier = null!;
    public BossSigns signs = null!;
    public HallView view = null!;
    /// <summary>Opens when the boss has fallen; without a gate the stage ends with him.</summary>
    public Entity? gate;
    /// <summary>The music of the fight.</summary>
    public string music = "";

    private Vector3 _light;
    private readonly AudioSource _fallen = ThingKit.Sound("boss-fallen");

    protected override void Created() => Entity.With(_fallen);

    protected override void Entered()
    {
        SwitchOff();
        Run(Enter());
    }

    private IEnumerator<Wait> Enter()
    {
        var fighter = boss.Need<ArenaBoss>();
        var begun = Time.Now;
        MainEventsLog.Instance.StopPlayer();
        Hero.Need<Body>().Velocity = Vector2.Zero;
        // He can only look on: whoever has followed him in may not use that.
        var safeUntil = Hero.tgbv;
        Hero.tgbv = float.PositiveInfinity;
        view.showsBoth = true;
        AudioAdressableManager.Instance.superBossMusicReferences = [new(music)];
        ThemeController.Instance.ThemeChangeSuperBoss();
        fighter.onDeath.Add(Won);
        boss.Active = true;
        if (boss.Get<OrochiBoss>() is { } lord)
        {
            lord.Active();
            yield return Wait.Until(() => lord.BossActive);
        }
        boss.Send(nameof(LegacyBoss.ActiveBossNow));
        yield return Wait.Until(() => boss.Transform.Position.Y < Transform.Position.Y + Standing);
        EffectController.Instance.RungDat(Shakes.Strong);
        EffectController.Instance.ToeDat(boss.Transform.Position.X, Transform.Position.Y);
        yield return Wait.Seconds(BeforeCard);
        // Whoever takes his time to come in is named at the end of it: with his name gone, the fight begins.
        yield return Wait.Until(() => Time.Now >= begun + fighter.entranceSeconds - NameCard.Seconds);
        yield return Wait.For(Run(signs.Card.Need<NameCard>().Pass()));
        // Nobody strikes him while he still presents himself.
        yield return Wait.Until(() => Time.Now >= begun + fighter.entranceSeconds && GameManager.Instance?.cutSceneManager.Alive() is not { Speaks: true });
        signs.Bar.Active = true;
        view.showsBoth = false;
        Hero.tgbv = safeUntil;
        MainEventsLog.Instance.GetControl();
    }

    private void Won()
    {
        var isLast = boss.Get<OrochiBoss>() is not null;
        // The last one has something to ask: whoever fell with him gets up before him, and not at a shrine.
        if (isLast && Hero.isDieing)
            Hero.RiseAt(new Vector3(Math.Max(Transform.Position.X, boss.Transform.Position.X - InSight), Transform.Position.Y + HeroPrefab.Middle, 0));
        MainEventsLog.Instance.RiseAsWinner();
        // After the last one there is nothing for a while.
        if (isLast || boss.Get<LegacyBoss>() is null)
            HideBar();
        else
            CallLater(nameof(HideBar), BarSeconds);
        if (isLast)
        {
            ThemeController.Instance.Hush();
            MainEventsLog.Instance.RemoveControl();
            // Purse, bars and scrolls have no part in what he asks.
            MainEventsLog.Instance.PlayCanvas!.Parent!.Active = false;
            MainEventsLog.Instance.HealthBarCanvas.Entity.Active = false;
        }
        else
        {
            _fallen.Play();
            ThemeController.Instance.ThemeChangeClipRieng(new("story"));
            ThemeController.Instance.KetThucBoss();
        }
        // What the boss has called may still come down, or burn.
        Hero.Shelter(SafeSeconds);
        Run(HoldBreath());
        // Who sits down after the fight wants to be heard first, and brings the scrolls himself.
        if (boss.Get<AfterFight>() is { } talk)
            talk.bossDialogueCollider2D.Entity.Need<Farewell>().Heard.Add(Open);
        else
        {
            Hero.An3Scroll();
            // With the older ones the stage is over: no gate sends their light home.
            if (boss.Get<LegacyBoss>() is null)
                CallLater(nameof(Open), GateSeconds);
            else if (!isLast)
            {
                _light = boss.Transform.Position;
                CallLater(nameof(FreeLight), LightSeconds);
            }
        }
    }

    public void HideBar() => signs.Bar.Active = false;

    public void FreeLight() => Scene.Add(LightHome.Build(_light.X, _light.Y, Hero.Transform));

    private IEnumerator<Wait> HoldBreath()
    {
        StageTime.Hold(this, 0.25f);
        yield return Wait.RealSeconds(0.7f);
        StageTime.Release(this);
    }

    public void Open()
    {
        barrier.Set("Open");
        if (gate is null)
            Hero.CongBossFinish();
        else
            gate.Active = true;
    }
}
