namespace Duskfable.Content;

/// <summary>Madame Whirligig, who cannot stop. Nothing touches her while she turns; her parasol flies out and comes home to her.</summary>
internal static class Whirligig
{
    private const float Width = 2.1f;
    private const float Height = 5.1f;
    private const float Spin = 1.05f;
    private const float Middle = 1.3f;

    // The dash goes on until her attack is over, and must be cut short then.
    private static readonly AnimatorController Moves = new AnimatorController("whirligig", BossKit.Moves("whirligig", "Skill", "Dash", "Boomerang", "Attack"))
        .Once("Appear", "appear").Loop("idle", "!isAttack & Idle").Loop("run", "!isAttack & Follow").Loop("walk", "!isAttack");

    public static Entity Build()
    {
        var lady = new Enemy_EliteXoay
        {
            healthBase = 890, damageBase = 16.8f, attackDistance = 18, meleeRange = 4, dashSpeed = 11, skillDashSpeed = 20,
            ComboChem = { seconds = 2.4f, dashSmall = (0, 0.15f) }, XoayKiem = { seconds = 2.3f, dash = (0, 0.55f) },
            Sprint = { seconds = 2.5f, dash = (0, 0.25f) }, KiemBoomeRang = { seconds = 2.4f }, DashChem = { dash = (0, 0.55f) },
            xoayKiemRaidus = Spin, dashSkillRadius = 0.85f, kiemBoomerangPrefab = Parasol(),
            dashAudio = AudioClip.Takes("boss-dash"), chemAudio = AudioClip.Takes("boss-swing"), xoayAudio = AudioClip.Get("sword-spin"),
        };
        var root = BossKit.Build(lady, "whirligig", Moves, Width, Height);
        lady.LetTalk("whirligig", "blade", 391, "Whirligig");
        lady.boomerangGunHead = lady.Ahead(2.4f, 1.3f);
        lady.colliderXoayKiem = lady.Ahead(0, Middle);
        lady.SwordRedSlash1 = lady.SwordRedSlash2 =
            [Cut(lady, 1, 1.6f), Cut(lady, 1, 1.8f, 25), Cut(lady, 1.2f, 1.6f, -15)];

        // Over her whirl one must leap twice, and at her back it hurts, too.
        lady.Warn("Skill", "cock-trail", -Spin, Middle, 8 + Spin, "Dash", 0);
        lady.Warn("Skill", "cock-trail", -Spin, Middle, 8 + Spin, "Dash", 1);
        lady.Warn("Dash", "whirl-cut", 0, 1.3f, 16, "Dash", 0);
        lady.Warn("Boomerang", "whirl-parasol", 2.4f, 1.3f, 9);
        lady.Warn("Attack", "whirl-cut", 0, 1, 4);
        lady.StrikesAbove("Attack", "whirl-parasol", strike: 2);
        lady.StrikesAbove("Boomerang", "whirl-parasol");
        return root;
    }

    private static Entity Cut(Enemy_EliteXoay lady, float x, float y, float turned = 0) =>
        lady.Trace("whirl-slash", x, y, turned).With(new StaysStruck());

    private static Entity Parasol()
    {
        var sound = new AudioSource { Clip = AudioClip.Get("axe-swing") };
        var box = new EnemyColliderDamage
        {
            attackTime = EnemyKit.BetweenHits, isBoomerangMode = true, isBayVeBanThan = true, throwDistance = 11.4f, speed = 11, timeStay = 0.4f,
            isPooling = true, audioSource = sound,
        };
        return new Entity("parasol") { Layer = GameLayers.EnemyHit }.With(box, sound, new CircleCollider { Radius = 0.9f, Trigger = true })
            .Holding(BossKit.Picture("whirl-parasol").With(new AutoRotator { RotationSpeed = -720 }));
    }
}
