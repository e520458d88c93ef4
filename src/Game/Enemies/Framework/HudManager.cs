namespace Duskfable.Game;

/// <summary>Shows floating numbers and words, one template for each look.</summary>
public class HudManager : Component
{
    public static HudManager Instance { get => field.Alive()!; private set; }

    public DamageNumber HudTrang, HudCrit, HudHeadshot, HudLua, HudBang, HudSet, HudDoc, HudDark, HudCritTim, HudHp, HudRed, HudDodge,
        HudPerfect, HudGold, HudDm, HudLvUp, HudDeath, LuaUp, BangUp, SetUp, DocUp, DarkUp, CritDarkUp;
    public DamageNumber? damageNumber;
    /// <summary>Where coins and gems are counted.</summary>
    public RectTransform BonusRec;
    /// <summary>The player has switched them off; a change counts from the next stage on.</summary>
    public bool isNotShowHud;

    private readonly List<DamageNumber> _shown = [];

    protected override void Created()
    {
        if (Instance == null)
            Instance = this;
    }

    protected override void Started()
    {
        isNotShowHud = !SettingManager.ShowsDamage;
    }

    public void ShowHud(RectTransform rectParent, HudStyle style, int damage)
    {
        if (isNotShowHud || Template(style) is not { } template)
            return;
        if (style == HudStyle.Perfect)
            EffectController.Instance.RungDat(Shakes.VeryLight);
        var isBonus = style is HudStyle.Gold or HudStyle.Dm;
        int? number = style is HudStyle.Headshot or HudStyle.Dodge or HudStyle.lvUp or HudStyle.Death ? null : damage;
        var place = isBonus ? BonusRec : rectParent;
        if (place == null) // whoever has just appeared has no bar yet
            return;
        damageNumber = Pool.Spawn(template.Entity, Vector3.Zero).Need<DamageNumber>();
        damageNumber.Show(place, number, inWorld: !isBonus);
        _shown.RemoveAll(static number => number.Alive() is not { Entity.ActiveInScene: true });
        _shown.Remove(damageNumber); // from the pool, it may have been another one
        damageNumber.KeepClearOf(_shown);
        _shown.Add(damageNumber);
    }

    private DamageNumber? Template(HudStyle style) => (style switch
    {
        HudStyle.Trang => HudTrang,
        HudStyle.Crit => HudCrit,
        HudStyle.Headshot => HudHeadshot,
        HudStyle.Lua => HudLua,
        HudStyle.Bang => HudBang,
        HudStyle.Set => HudSet,
        HudStyle.Doc => HudDoc,
        HudStyle.Dark => HudDark,
        HudStyle.HP => HudHp,
        HudStyle.Red => HudRed,
        HudStyle.Dodge => HudDodge,
        HudStyle.Perfect => HudPerfect,
        HudStyle.Gold => HudGold,
        HudStyle.Dm => HudDm,
        HudStyle.CritTim => HudCritTim,
        HudStyle.lvUp => HudLvUp,
        HudStyle.LuaUp => LuaUp,
        HudStyle.BangUp => BangUp,
        HudStyle.SetUp => SetUp,
        HudStyle.DocUp => DocUp,
        HudStyle.DarkUp => DarkUp,
        HudStyle.DarkCritUp => CritDarkUp,
        HudStyle.Death => HudDeath,
        _ => null,
    }).Alive();
}
