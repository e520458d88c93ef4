namespace Duskfable.Game;

/// <summary>His health and how it is shown: the bar of the screen, the one over his head, and floating numbers.</summary>
public partial class NinjaMovementScript
{
    private const int DeathlyNumber = 99999;
    private const float LowHealth = 0.4f;

    public int currentHp;
    public Image HpBar;
    public Label currentHpText;
    internal HealthBar hbar;
    internal Entity tempHealthBar;
    /// <summary>The place over him where numbers appear.</summary>
    internal RectTransform rectHud;

    public void InitHpBar()
    {
        tempHealthBar = Pool.Spawn(PlayerManager.Instance.PlayerHudPrefab, Transform.Position, Quaternion.Identity);
        tempHealthBar.Transform.Attach(Transform);
        hbar = tempHealthBar.Need<HealthBar>();
        hbar.healthLink.targetScript = this;
        hbar.healthLink.fieldName = nameof(currentHp);
        CallLater(nameof(GetHudInfo), 0.2f);
    }

    public void GetHudInfo()
    {
        rectHud = hbar.HealthRect;
        hbar.ResetBar(currentHp, WholeHp);
    }

    /// <summary>Shows what is left after health was taken; at nothing he dies of the cause.</summary>
    public void UpdateHpBar(string str, int damage)
    {
        if (isDieing)
            return;
        HudManager.Instance.ShowHud(rectHud, damage > DeathlyNumber ? HudStyle.Death : HudStyle.Red, damage);
        if (currentHp <= 0)
        {
            currentHp = 0;
            iDie(str);
            return;
        }
        ShowHp();
        hbar.UpdateBar(currentHp);
        var profile = CharacterStats.Instance;
        CharacterStatsInGame.takeDamageTimer = profile.attackTimerReset;
        if (!profile.isMauDuoiPhanTramDcKhien || !isShieldItem || currentHp >= LowHealth * CharacterStatsInGame.GetMaxHP())
            return;
        isShieldItem = false;
        shieldXoay.Active = true;
    }

    /// <summary>Shows a maximum that has changed.</summary>
    public void UpdateHealthBar()
    {
        hbar.SetMaxHealth(WholeHp);
        hbar.UpdateBar(currentHp);
        ShowHp();
    }

    public void NinjaLifeSteal(float lifeStealRate)
    {
        if (lifeStealRate == 0 || currentHp <= 0 || isDieing)
            return;
        var most = WholeHp;
        var healed = (int)MathF.Floor(most * lifeStealRate);
        // With a single point of health each healing would show a 0.
        if (healed == 0 && most == 1)
            return;
        hbar.ShowHpBar();
        if (currentHp < most)
        {
            currentHp = Math.Min(currentHp + healed, most);
            hbar.UpdateBar(currentHp);
        }
        HudManager.Instance.ShowHud(rectHud, HudStyle.HP, healed);
        ShowHp();
    }

    /// <summary>Protects him for so many seconds; a longer protection stays.</summary>
    public void LenKhienBaoVe(float tbv)
    {
        if (tgbv >= Time.Now + tbv)
            return;
        tgbv = Time.Now + tbv;
        effController.BV(tbv);
    }

    /// <summary>The same without a sign, and at once: in a slowed stage his next step, which sees to it, comes late.</summary>
    public void Shelter(float seconds)
    {
        tgbv = Math.Max(tgbv, Time.Now + seconds);
        BVed = true;
    }

    public void HudLvUp()
    {
        hbar.ShowHpBar();
        HudManager.Instance.ShowHud(rectHud, HudStyle.lvUp, 0);
    }

    public void HudGold(int amount) => HudManager.Instance.ShowHud(rectHud, HudStyle.Gold, amount);
    public void HudDm(int amount) => HudManager.Instance.ShowHud(rectHud, HudStyle.Dm, amount);

    /// <summary>The health that he starts with, and the most he can have: a single point in the endless run and in the hard mode.</summary>
    public int WholeHp => IsRunInfinite || HardMode.IsOn ? 1 : CharacterStatsInGame.GetMaxHP();

    private void ShowHp()
    {
        HpBar.Fill = (float)currentHp / WholeHp;
        currentHpText.Text = currentHp.ToString();
    }
}
