namespace Duskfable.Content;

/// <summary>
/// Which movement shows what the game tells an animator. A creature that moves otherwise starts from one of these:
/// <c>new AnimatorController("golem", Moves.Fighter).Once("Attack", "smash", strike: "AttackOneHit")</c>.
/// </summary>
public static class Moves
{
    public static readonly AnimatorController Hero = new AnimatorController("hero") { BlendSeconds = 0.05f }
        .Once("NgaRaSau", "fall-back")
        .Once("NgaRaTruoc", "fall-front")
        .Loop("lie", "NgaNgua")
        .Loop("daze", "Stun")
        .Loop("dash", "Dashing")
        .Once("Execute", "execute", strike: "ThrowGolden")
        .Once("DapCua", "kick", strike: "DapCuaAnimation")
        .Once("PhiMoc", "hook")
        .Once("Du", "flip", events: "0 ThuDay")
        .Loop("ride", "Duing")
        .Once("TiepDat", "land-run", "Grounded & HorizontalSpeed>40", events: "0 tiengTiepDat")
        .Once("TiepDat", "land", "Grounded", events: "0 tiengTiepDat")
        .Once("Block", "block")
        .Once("Chem", "slash", "NumAtt=0", strike: "CheckShield", events: "0 Cut 0")
        .Once("Chem", "rising", "NumAtt=1", strike: "CheckShield", events: "0 Cut 1")
        .Once("Chem", "lunge", "NumAtt=2", strike: "CheckShield", events: "0 Cut 2")
        .Once("Chem", "backhand", "NumAtt=3", strike: "CheckShield", events: "0 Cut 3")
        .Once("Fi", "throw", "Grounded")
        .Once("Fi", "throw-air")
        .Loop("limp", "Hurt & Grounded & HorizontalSpeed>1")
        .Loop("ache", "Hurt & Grounded")
        .Loop("sit", "Ngoi")
        .Loop("hang", "Treo")
        .Loop("swim", "Swim")
        .Loop("pray-walk", "Praying & HorizontalSpeed>1")
        .Loop("pray", "Praying")
        .Loop("fly", "Flying")
        .Loop("flip", "DJ")
        .Loop("wallslide", "Walled & !Grounded")
        .Loop("push", "Grounded & Pushing")
        .Loop("run", "Grounded & HorizontalSpeed>40")
        .Loop("walk", "Grounded & HorizontalSpeed>1")
        .Loop("idle", "Grounded")
        .Loop("rise", "VerticalSpeed>0")
        .Loop("fall")
        .Between("fall", "idle", "land")
        .Between("flip", "idle", "land")
        .Between("fall", "run", "land-run")
        .Between("flip", "run", "land-run")
        .Between("idle", "rise", "jump")
        .Between("walk", "rise", "jump")
        .Between("run", "rise", "jump")
        .On("Step", "Step")
        .On("Land", "ToeDatCat");

    /// <summary>The ways to fall, for a figure whose controller is exchanged when it dies: whom a blow carries off, and six of those who sink down.</summary>
    public static readonly AnimatorController Death = new AnimatorController("death")
        .Final("Die", "death2", "Flung")
        .Final("Die", "death1", "dieStyle=1")
        .Final("Die", "death2", "dieStyle=2")
        .Final("Die", "death3", "dieStyle=3")
        .Final("Die", "death4", "dieStyle=4")
        .Final("Die", "death5", "dieStyle=5")
        .Final("Die", "death");

    /// <summary>Walks, chases and strikes. Figures have their own way to do each: the archer's attack is a shot.</summary>
    public static readonly AnimatorController Fighter = new AnimatorController("fighter", Death)
        .Once("Stun", "hurt")
        .Loop("daze", "Stunning")
        .Loop("daze", "Matting")
        .Once("Attack", "attack", strike: "AttackOneHit")
        .Once("Attack2", "attack2", strike: "AttackOneHit")
        .Once("Attack3", "attack3", strike: "AttackOneHit")
        .Loop("idle", "Idle")
        .Loop("idle", "isAttack")
        .Loop("run", "Follow")
        .Loop("walk");
}
