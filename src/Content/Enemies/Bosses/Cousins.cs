namespace Duskfable.Content;

/// <summary>The Two Cousins, one lion. The one in front breathes crackers, the one behind has the snake; what they can't agree on is when to rest.</summary>
internal static class Cousins
{
    private const float Width = 4;
    private const float Height = 4.4f;
    private const float Front = 3;
    private const float Mouth = 1.1f;

    private static readonly AnimatorController Moves = BossKit.Moves("cousins", "Range", "Duoi", "Melee", "Ram");

    public static Entity Build()
    {
        var lion = new Enemy_Chimera
        {
            healthBase = 1170, damageBase = 14, attackDistance = 20, stepsBack = true,
            Breath = { seconds = 1.9f, times = 3 }, Tail = { seconds = 1.7f }, Claws = { seconds = 1.75f, dash = (11, 0.3f), stopsAtHero = true },
            // The blow throws them back themselves.
            Ram = { dash = (15, 0.35f), dashSmall = (-16, 0.45f) },
            rangeSkillPrefab = Crackers(), danDocXanh = Venom(),
        };
        var root = BossKit.Build(lion, "lion-cousins", Moves, Width, Height);
        lion.gunPoint = lion.Ahead(Front, Mouth).Entity;
        lion.duoiPoint = lion.Ahead(-2.4f, 4.2f).Entity;
        lion.slashChimeraLeft = lion.Trace("lion-claw", 0, 0);
        lion.slashChimeraRight = lion.Trace("lion-claw", 0, 0);
        lion.tayTraiSlashPosition = lion.Ahead(Front - 1.3f, 1.8f);
        lion.tayPhaiSlashPosition = lion.Ahead(Front - 0.9f, 1.4f);
        lion.Claws.box = lion.Ram.box = lion.HitBox(2.2f, 1, 4.8f, 1.8f).Entity;

        lion.Warn("Range", "lion-breath", Front, Mouth, 13);
        lion.Warn("Melee", "lion-ram", -0.2f, 1, 5, lunge: lion.Claws.dash, seconds: 0.8f);
        lion.Warn("Ram", "lion-ram", 0, 1, 11);
        lion.StrikesAbove("Ram", "lion-ram", force: 1.3f, turned: 90);
        lion.StrikesAbove("Duoi", "lion-ram", force: 1.3f, turned: 90);
        lion.StrikesAbove("Range", "lion-ram", force: 1.3f, turned: 90);
        return root;
    }

    /// <summary>A string of firecrackers, which runs along at the height of a man.</summary>
    private static Entity Crackers() =>
        BossKit.Running("lion-breath", 12, 1.1f, 2.4f, 1.2f, middle: 0).With(new AudioSource { Clip = AudioClip.Get("explosion-small"), PlayOnStart = true });

    private static Entity Venom()
    {
        var drop = new ParabolaBullet { force = 0.6f, impact = EnemyKit.Thing("burst"), bombUpAngle = 6, bombSpeed = 0.9f };
        return new Entity("venom") { Layer = GameLayers.EnemyShot }.With(drop, new Body { GravityFactor = 2 }, new CircleCollider { Radius = 0.3f, Trigger = true })
            .Holding(BossKit.Picture("lion-venom").With(new Headlong()), BossKit.Omen("lion-venom", 1.1f, onGround: true));
    }
}
