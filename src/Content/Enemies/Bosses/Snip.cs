namespace Duskfable.Content;

/// <summary>Master Snip, who cut everybody from one sheet. What his scissors miss, the off-cuts may hit; his dolls run straight, and only once.</summary>
internal static class Snip
{
    private const float Width = 1.6f;
    private const float Height = 6.6f;
    private const float Cut = 0.8f;
    private const float CopySize = 0.5f;

    private static readonly Vector3[] WideCuts = [new(0, 0, -15), new(0, 0, 15), default];

    // Nothing but his scissors ends his charge.
    private static readonly AnimatorController Moves =
        new AnimatorController("tailor", BossKit.Moves("boss", "Combo1", "Combo2", "Skill1", "Skill2")).Once("ChargeSkillChung", "charge");

    /// <summary>He has cut one out of himself, half his size. It knows only his two combos, and no great bar tells of it.</summary>
    public static Entity BuildCopy()
    {
        var root = Build();
        var copy = root.Need<Enemy_BossCamDao>();
        copy.isBossClone = true;
        (copy.healthBase, copy.damageBase, copy.entranceSeconds) = (90, 8, 0.8f);
        copy.thanhMauToBoss = new Image();
        root.Transform.Scale = new Vector3(CopySize, CopySize, 1);
        return root;
    }

    public static Entity Build()
    {
        var tailor = new Enemy_BossCamDao
        {
            healthBase = 1000, damageBase = 13, attackDistance = 8,
            // He has turned before his scissors open.
            Combo1 = { seconds = 3.3f, reach = 9, dash = (9, 0.3f), dashSmall = (6, 0.2f), stopsAtHero = true, turnsAtDash = false },
            // The three gusts throw him back.
            Combo2 = { seconds = 3.4f, reach = 10, dash = (9, 0.3f), dashSmall = (-8, 0.2f), stopsAtHero = true },
            Skill1 = { seconds = 4 }, Skill2 = { seconds = 2.8f },
            // An off-cut flies point first, as far as the arena is wide.
            projectileGio = BossKit.Running("tailor-blade", 13, 1.6f, 1.8f, 0.8f, middle: 0).Weighing(0.39f),
            bossDaoClone = Doubles.Build("tailor-doll", "tailor-fold", "page", "boss-dash").Weighing(0.8f),
            explosionSkill = BossKit.Rising("tailor-burst", 3.2f, 3, "explosion-small", warned: 0.7f, stays: 0.25f).Weighing(1.18f), timePerExplosion = 0.35f,
            firstPairForce = 0.5f, anglesCombo2Right = WideCuts, anglesCombo2Left = WideCuts,
        };
        var root = BossKit.Build(tailor, "paper-tailor", Moves, Width, Height);
        tailor.comboSlashRight = tailor.comboSlashLeft =
            tailor.Blade("tailor-slash", Cut, 1.9f, 3.2f, 3.4f, 0.2f, 1.2f).Need<EnemyColliderDamage>();
        tailor.GunHead = tailor.GunHead2 = tailor.Ahead(5.4f, 1.3f);
        tailor.summonExplosionPoint = tailor.Ahead(3, 0);

        foreach (var combo in (ReadOnlySpan<string>)["Combo1", "Combo2"])
        {
            // The scissors open at his feet.
            foreach (var strike in (ReadOnlySpan<int>)[0, 1, 3])
                tailor.Warn(combo, "tailor-slash", 0, 1.9f, strike: strike, seconds: 0.8f).Scale = new Vector3(1.5f, 1, 1);
            tailor.Warn(combo, "tailor-blade", 5.4f, 1.3f, 9, strike: 2);
        }
        foreach (var slant in (ReadOnlySpan<float>)[15, -15])
            tailor.Warn("Combo2", "tailor-blade", 5.4f, 1.3f, 9, strike: 2).LocalAngles = new Vector3(0, 0, slant);
        tailor.StrikesAbove("Combo1", "tailor-burst", strike: 1, force: 1.18f);
        tailor.StrikesAbove("Combo2", "tailor-burst", strike: 3, force: 1.18f);
        tailor.StrikesAbove("Skill1", "tailor-burst", force: 1.18f);
        tailor.StrikesAbove("Skill2", "tailor-burst", force: 1.18f);
        return root;
    }
}
