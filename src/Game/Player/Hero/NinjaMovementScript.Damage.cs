namespace Duskfable.Game;

/// <summary>
/// Everything that can hurt him comes in here. Each entry decides whether the hit is ignored, absorbed or dodged, and how much health it
/// takes. The names are what enemies, traps and projectiles call.
/// </summary>
public partial class NinjaMovementScript
{
    private const float SparkSeconds = 0.5f;
    private const float TrapSeconds = 1.25f;
    private const float SparkSpread = 1.2f;
    private const int Fatal = 9999999;

    /// <summary>One pause for both: sparks of a protected hero, and hits by traps.</summary>
    internal float timeBiTrapDam;
    internal float hurtTime;
    /// <summary>What the last blow took.</summary>
    internal int lastLoss;
    /// <summary>How often he has fallen out of this stage.</summary>
    internal int falls;

    /// <summary>The turning ring that takes one hit, and whether low health may still bring it in this life.</summary>
    public Entity shieldXoay;
    internal bool isShieldItem = true;

    /// <summary>The stage is won: he is through the gate, or its boss has fallen.</summary>
    internal bool hasWon;

    /// <summary>He is beyond harm.</summary>
    private bool IsOutOfIt => isDieing || hasWon;

    // ---- hits by enemies ----

    /// <param name="cause">How he dies if it is his last: see <see cref="iDie"/>.</param>
    public void NinjaTakeDamage(int _damage, Vector2 pos, EnemyBase? enemyBase, bool isNgaNguaManh, string cause = "") =>
        TakeHit(_damage, pos, enemyBase, isNgaNguaManh, random: true, cause: cause);

    public void NinjaTakeDamgeNoRandom(int _damage, Vector2 pos, EnemyBase? enemyBase, bool isNgaNguaManh, bool isBossDMG) =>
        TakeHit(_damage, pos, enemyBase, isNgaNguaManh, random: false, isBossDMG);

    /// <summary>Bombs and blasts.</summary>
    public void NinjaTakeDamageKhongHieuUng(int _damage, Vector2 pos, bool isNgaNguaManh) =>
        TakeHit(_damage, pos, null, isNgaNguaManh, random: true);

    private void TakeHit(int damage, Vector2 pos, EnemyBase? enemy, bool knocksDown, bool random, bool byBoss = false, string cause = "")
    {
        if (hasWon)
            return;
        if (BVed && !isDieing)
        {
            SparkleAtTimes();
            return;
        }
        if (dashing || isTransing || isCloning)
            return;
        if (shieldXoay.Alive() is { Active: true } ring)
        {
            ring.Active = false;
            return;
        }
        if (CharacterStatsInGame.GetDodge() >= Rng.Int(0, 100))
        {
            hbar.ShowHpBar();
            HudManager.Instance.ShowHud(rectHud, HudStyle.Dodge, 0);
            return;
        }
        if (knocksDown)
            NgaNgua(pos.Deep());

        var rolled = random ? Rng.Float(0.9f * damage, 1.1f * damage) : damage;
        var reduced = CharacterStatsInGame.GetDamageReduced(byBoss) + ReductionAgainst(enemy.Alive(), byBoss);
        var amount = Math.Max(0, (int)MathF.Floor(rolled - rolled * reduced));
        if (CharacterStatsInGame.isBossGietDuocThemMang && amount >= currentHp)
        {
            // Once a stage: he would never fall again.
            CharacterStatsInGame.isBossGietDuocThemMang = false;
            currentHp = WholeHp;
            UpdateHealthBar();
            effController.AnMau(Transform.Position.X, Transform.Position.Y);
            return;
        }
        // First the blood: a deadly blow takes him out of sight.
        Bleed();
        if (enemy.Alive() is { isCrown: true })
            effController.MarkCrownBlow(Transform.Position.X, Transform.Position.Y);
        LoseHp(amount, cause);
        Flash();
    }

    /// <summary>What he wears takes so much off the blows of the poisoned, and off those of bosses.</summary>
    /// <param name="isCounted">The hit was told to be a boss's, and his numbers have seen to that.</param>
    private static float ReductionAgainst(EnemyBase? enemy, bool isCounted)
    {
        var worn = CharacterStats.Instance;
        return (enemy is { isPoison: true } ? worn.reducedDMGPoisonRate : 0)
            + (enemy is { isSuperBoss: true } && !isCounted ? worn.reducedDMGBossRate : 0);
    }

    public void NinjaTakeDamageOneHit()
    {
        if (hasWon)
            return;
        NgaNgua(Transform.Position);
        Bleed();
        LoseHp(Fatal, "");
        Flash();
    }

    /// <summary>Pierced ("xiên").</summary>
    public void NinjaBiXien(int damage)
    {
        if (IsOutOfIt || BVed || dashing)
            return;
        LoseHp(damage, "Xien");
        Flash();
    }

    public void NinjaBiXienChacChet()
    {
        if (!IsOutOfIt && !BVed && !isTransing)
            LoseHp(Rng.Int(100, 150), "Xien");
    }

    /// <summary>Shot ("bắn").</summary>
    public void NinjaBiBan()
    {
        if (IsOutOfIt || BVed || dashing)
            return;
        LoseHp(Rng.Int(100, 150), "Ban");
        Flash();
    }

    /// <summary>A blast ("nổ") takes a third of his health.</summary>
    public void NinjaBiNo()
    {
        if (IsOutOfIt || BVed)
            return;
        var damage = (int)MathF.Floor(CharacterStatsInGame.GetMaxHP() * 0.34f);
        Bleed();
        NinjaTakeDamageKhongHieuUng(damage, Transform.Position.Flat(), false);
    }

    /// <summary>Takes health and does nothing else: nothing is shown, and he doesn't die of it.</summary>
    public void PlayerTakeDamage(int damage) => currentHp -= damage;

    // ---- at once and for good ----

    public void NinjaBiDinhDoc() => DieOf("Doc");
    public void NinjaBiMuoiDot() => DieOf("Doc");
    public void NinjaBiDongBang() => DieOf("Bang");
    public void NinjaBiChay() => DieOf("Chay");

    public void NinjaTrungDanSpam(int dan) => DieOf(dan switch { 0 => "Bang", 1 => "Doc", 2 => "Chay", _ => "Trap" });

    /// <summary>Below the stage no protection helps.</summary>
    public void NinjaDiesKillZone()
    {
        if (IsOutOfIt)
            return;
        falls++;
        iDie("KillZone");
    }

    private void DieOf(string cause)
    {
        if (!IsOutOfIt && !BVed)
            iDie(cause);
    }

    // ---- traps ----

    public void NinjaBiTrapDam(Vector3 tarPos)
    {
        if (IsOutOfIt)
            return;
        if (BVed)
        {
            SparkleAtTimes();
            return;
        }
        if (Time.Now < timeBiTrapDam)
            return;
        Bleed();
        var third = CharacterStatsInGame.GetMaxHP() / 3 + 1;
        LoseHp(Math.Max(0, (int)MathF.Floor(third - CharacterStatsInGame.damageReduced * third)), "Trap");
        timeBiTrapDam = Time.Now + TrapSeconds;
        NgaNgua(tarPos);
        Flash();
    }

    /// <summary>An electric trap ("sét giật").</summary>
    public void NinjaBiSetGiat()
    {
        if (!IsOutOfIt && !BVed)
            NinjaBiTrapDam(Transform.Position);
    }

    // ---- helpers ----

    private void LoseHp(int amount, string cause)
    {
        currentHp -= amount;
        lastLoss = amount;
        UpdateHpBar(cause, amount);
    }

    /// <summary>His own pain is heard, and not the blood, which sounds like a blow that he lands.</summary>
    private void Bleed()
    {
        audioPlayer.PlayPain();
        effController.HushBlood();
        effController.ToeMau(Transform.Position.X, Transform.Position.Y);
    }

    private void Flash() => HitFeedback.Instance?.HitEffect(Transform.Position.Flat());

    private void SparkleAtTimes()
    {
        if (Time.Now < timeBiTrapDam)
            return;
        timeBiTrapDam = Time.Now + SparkSeconds;
        Sparkle();
    }

    private void Sparkle()
    {
        var x = Transform.Position.X + Rng.Float(-SparkSpread, SparkSpread);
        var y = Transform.Position.Y + Rng.Float(-SparkSpread, SparkSpread);
        effController.ToeLua(x, y);
    }

    /// <summary>His slash may have met an iron shield: then he recoils.</summary>
    public void CheckShield()
    {
        var from = Transform.Position.Flat();
        Physics.CircleAll(meleePos.Position.Flat(), SlashRadius, _ahead);
        var enemies = 0;
        foreach (var collider in _ahead)
            if (collider.Tag is GameTags.Enemy or GameTags.LinhXuong && Physics.Line(from, collider.Transform.Position.Flat(), chemLayer).Found)
                enemies++;

        for (; enemies > 0; enemies--)
        {
            var hit = Physics.Ray(from, meleePos.Position.Flat() - from, 1, chemLayer);
            if (hit.Entity?.Tag != GameTags.KhienSat)
                return;
            effController.ToeLua(hit.Point.X, hit.Point.Y);
            BatRa();
        }
    }
}
