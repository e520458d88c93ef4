namespace Duskfable.Content;

/// <summary>The effects hub of a stage with everything it shows and plays. Each effect stands ready and is moved to where it is needed.</summary>
public static class EffectsHub
{
    public static Entity Build()
    {
        var hub = new Entity("Effects").With(new AudioSource());
        var effects = new EffectController();
        Hits(hub, effects);
        Marks(hub, effects);
        Things(hub, effects);
        Gains(hub, effects);
        Sounds(hub, effects);
        return hub.With(effects);
    }

    private static void Hits(Entity hub, EffectController effects)
    {
        effects.MauFiteu = hub.Effect("MauFiteu", (StageParticleLooks.Splash, 3), (StageParticleLooks.Spray, 9), (StageParticleLooks.HitStar, 1));
        effects.MauFiteu.Order = WorldOrder.Enemies - 1;
        effects.MauXanh = hub.Effect("MauXanh", (StageParticleLooks.GreenInk, 3), (StageParticleLooks.GreenDrops, 12), (StageParticleLooks.HitStar, 1));
        effects.TiaLua = hub.Effect("TiaLua", (ParticleLooks.Sparks, 14), (ParticleLooks.Flash, 1));
        effects.TiaLuaNhoR = hub.Effect("TiaLuaNhoR", (StageParticleLooks.SparksAhead, 6));
        effects.TiaLuaNhoL = hub.Effect("TiaLuaNhoL", (StageParticleLooks.SparksAhead, 6)).Turned();
        effects.FiDaoRParticle = hub.Effect("FiDaoR", (StageParticleLooks.DropsAhead, 9), (ParticleLooks.Ink, 1));
        effects.FiDaoLParticle = hub.Effect("FiDaoL", (StageParticleLooks.DropsAhead, 9), (ParticleLooks.Ink, 1)).Turned();
        effects.MauChemPhaiParticle = hub.Effect("MauChemPhai", (StageParticleLooks.Splash, 3), (StageParticleLooks.DropsAhead, 14));
        effects.MauChemTraiParticle = hub.Effect("MauChemTrai", (StageParticleLooks.Splash, 3), (StageParticleLooks.DropsAhead, 14)).Turned();
        effects.MauPhunParticle = hub.Effect("MauPhun", (StageParticleLooks.Spurt, 2));
        effects.MauPhunParticle.Rate = 16;
        effects.MauPhunParticle.Duration = 1.1f;

        effects.ThitParticle = hub.Effect("Thit", (ParticleLooks.Ink, 4), (ParticleLooks.Drops, 16), (StageParticleLooks.DarkScraps, 7));
        effects.ThitDongParticle = hub.Effect("ThitDong", (ParticleLooks.Crystal, 14), (ParticleLooks.Snow, 10), (ParticleLooks.Flash, 1));
        effects.XuongParticle = hub.Effect("Xuong", (ParticleLooks.Bones, 9), (ParticleLooks.Dust, 4));
        effects.ManhXuongParticle = hub.Effect("ManhXuong", (StageParticleLooks.BoneChips, 7));
        effects.XuongXupPhaiParticle = hub.Effect("XuongXupPhai", (StageParticleLooks.FallingBones, 10), (ParticleLooks.Dust, 5));
        effects.XuongXupTraiParticle = hub.Effect("XuongXupTrai", (StageParticleLooks.FallingBones, 10), (ParticleLooks.Dust, 5)).Turned();
        effects.XuongDauXupPhaiParticle = hub.Effect("XuongDauXupPhai", (StageParticleLooks.FallingSkull, 1));
        effects.XuongDauXupTraiParticle = hub.Effect("XuongDauXupTrai", (StageParticleLooks.FallingSkull, 1)).Turned();
        effects.XuongToePhaiParticle = hub.Effect("XuongToePhai", (StageParticleLooks.FlyingBones, 12), (StageParticleLooks.BoneChips, 6), (ParticleLooks.Star, 1));
        effects.XuongToeTraiParticle = hub.Effect("XuongToeTrai", (StageParticleLooks.FlyingBones, 12), (StageParticleLooks.BoneChips, 6), (ParticleLooks.Star, 1)).Turned();
        effects.XuongDauToePhaiParticle = hub.Effect("XuongDauToePhai", (StageParticleLooks.FlyingSkull, 1));
        effects.XuongDauToeTraiParticle = hub.Effect("XuongDauToeTrai", (StageParticleLooks.FlyingSkull, 1)).Turned();

        effects.KiemCamPhaiParticle = hub.Effect("KiemCamPhai", (ParticleLooks.Sparks, 5)).WithStuckSword();
        effects.KiemCamTraiParticle = hub.Effect("KiemCamTrai", (ParticleLooks.Sparks, 5)).WithStuckSword().Turned();
        effects.KiemToePhaiParticle = hub.Effect("KiemToePhai", (StageParticleLooks.SparksAhead, 10), (ParticleLooks.Star, 1));
        effects.KiemToeTraiParticle = hub.Effect("KiemToeTrai", (StageParticleLooks.SparksAhead, 10), (ParticleLooks.Star, 1)).Turned();
    }

    private static void Marks(Entity hub, EffectController effects)
    {
        effects.CutMark = hub.Effect("Cut", (StageParticleLooks.CutLine, 1), (StageParticleLooks.Spray, 6));
        effects.ParryMark = hub.Effect("Parry", (StageParticleLooks.SparksAhead, 12), (ParticleLooks.Star, 1), (StageParticleLooks.SmallRing, 1));
        effects.CrownMark = hub.Effect("CrownBlow", (StageParticleLooks.CrownStar, 1), (StageParticleLooks.CrownRing, 1), (StageParticleLooks.DarkScraps, 10));
        effects.GripMark = hub.Effect("Grip", (StageParticleLooks.WallPuffs, 5), (StageParticleLooks.WallChips, 4));
        effects.GlintMark = hub.Effect("Glint", (StageParticleLooks.Glint, 1));
        effects.HeavyGlintMark = hub.Effect("HeavyGlint", (StageParticleLooks.HeavyGlint, 1), (StageParticleLooks.HeavyGlow, 1));
    }

    private static void Things(Entity hub, EffectController effects)
    {
        effects.DatDa = hub.Effect("DatDa", (ParticleLooks.Stones, 10), (ParticleLooks.Dust, 5));
        effects.TiaNuocParticle = hub.Effect("TiaNuoc", (ParticleLooks.Water, 22));
        effects.ManhGo = hub.Effect("ManhGo", (ParticleLooks.WoodChips, 9), (ParticleLooks.Dust, 2));
        effects.ManhThungGo = hub.Effect("ManhThungGo", (ParticleLooks.WoodChips, 14), (ParticleLooks.Scraps, 5), (ParticleLooks.Dust, 4));
        effects.ManhSu = hub.Effect("ManhSu", (ParticleLooks.Porcelain, 13), (ParticleLooks.Dust, 3));
        effects.ManhThachAnh = hub.Effect("ManhThachAnh", (ParticleLooks.Crystal, 13), (ParticleLooks.Sparkles, 6), (ParticleLooks.Flash, 1));
        effects.KhoiTuyet = hub.Effect("KhoiTuyet", (ParticleLooks.Snow, 18), (ParticleLooks.Dust, 3));
        effects.KhoiDen = hub.Effect("KhoiDen", (ParticleLooks.Smoke with { Size = (0.5f, 1), Life = (0.35f, 0.65f) }, 8));
        effects.BulletSmoke = hub.Effect("BulletSmoke", (StageParticleLooks.BulletSmoke, 22));
        effects.XitDocParticle = hub.Effect("XitDoc", (StageParticleLooks.PoisonMist, 12), (StageParticleLooks.GreenDrops, 6));

        effects.BoomNoParticle = hub.Effect(
            "BoomNo", (ParticleLooks.Smoke, 12), (ParticleLooks.Flash, 1), (ParticleLooks.Fire, 14), (ParticleLooks.Star, 1), (ParticleLooks.Ring, 1), (ParticleLooks.Scraps, 16), (ParticleLooks.Embers, 14));
        effects.BoomNoNhoParticle = hub.Effect("BoomNoNho", (ParticleLooks.Smoke, 5), (ParticleLooks.Flash, 1), (ParticleLooks.Fire, 7), (ParticleLooks.Star, 1), (ParticleLooks.Sparks, 12));
        effects.BomXanhParticle = hub.Effect(
            "BomXanh", (StageParticleLooks.PoisonMist, 16), (StageParticleLooks.PoisonRing, 1), (StageParticleLooks.GreenDrops, 16), (ParticleLooks.Flash, 1));
    }

    private static void Gains(Entity hub, EffectController effects)
    {
        effects.TienVang = hub.Effect("TienVang", (ParticleLooks.Sparkles, 6), (StageParticleLooks.CoinFlash, 1));
        effects.DMparticle = hub.Effect("DM", (StageParticleLooks.JadeSparkles, 9), (StageParticleLooks.CoinFlash, 1));
        effects.AnMauParticle = hub.Effect("AnMau", (StageParticleLooks.JadeSparkles, 14), (ParticleLooks.Petals, 4), (ParticleLooks.Ring, 1));
        effects.LightParticle = hub.Effect("Light", (ParticleLooks.Flash, 1), (ParticleLooks.Ring, 1), (ParticleLooks.Sparkles, 12));
        effects.HoiSinhParticle = hub.Effect("HoiSinh", (ParticleLooks.Flash, 1), (ParticleLooks.Petals, 18), (StageParticleLooks.RisingSparkles, 20), (ParticleLooks.Ring, 1));
        effects.LevelUpParticle = hub.Effect("LevelUp", (ParticleLooks.Flash, 1), (ParticleLooks.Ring, 1), (StageParticleLooks.RisingSparkles, 18), (ParticleLooks.Scraps, 22));
    }

    private static void Sounds(Entity hub, EffectController effects)
    {
        effects.AudioS2 = hub.Source();
        effects.AudioS3 = hub.Source();
        effects.audioSRieng = hub.Source();
        effects.AudioSThungGo = hub.Source("crate-break");
        effects.AudioSDM = hub.Source();
        effects.AudioSCP = hub.Source();
        effects.AudioSTrapGau = hub.Source();
        effects.AudioSBanTen = hub.Source("arrow");
        effects.atoet = hub.Source("poison-hit");
        effects.tienRoiAudioSource = hub.Source();
        effects.ausTudo = hub.Sources(4);

        effects.MauFiteuClips = AudioClip.Takes("hit-flesh");
        effects.CritClips = AudioClip.Takes("crit");
        effects.MauXanhClips = AudioClip.Takes("poison-hit");
        effects.DatDaClips = AudioClip.Takes("debris");
        effects.TiaLuaClips = AudioClip.Takes("hit-metal");
        effects.ManhGoClips = AudioClip.Takes("hit-wood");
        effects.ManhSuClips = AudioClip.Takes("jar-break");
        effects.ManhThachAnhClips = AudioClip.Takes("crystal-break");
        effects.KhoiDenClips = AudioClip.Takes("smoke");
        effects.KhoiTuyetClips = AudioClip.Takes("snow");
        effects.TienVangClips = AudioClip.Takes("coin");
        effects.tienroiClip = AudioClip.Takes("coin");

        effects.CritXClips = AudioClip.Get("crit-big");
        effects.HoiSinhClip = AudioClip.Get("respawn");
        effects.AnMauClip = AudioClip.Get("heal");
        effects.BVClip = AudioClip.Get("shield");
        effects.DMClip = AudioClip.Get("gem");
        effects.scrollClip = AudioClip.Get("scroll");
        effects.boomNoClip = AudioClip.Get("explosion-big");
        effects.boomNoNhoClip = AudioClip.Get("explosion-small");
        effects.boomXanhClip = AudioClip.Get("explosion-green");
        effects.boomXiClip = AudioClip.Get("fizzle");
        effects.enterCpClip = AudioClip.Get("checkpoint");
        effects.damBayGauClip = AudioClip.Get("trap-snap");
        effects.ToeNuocClip = AudioClip.Get("splash");
        effects.ToeThitClip = AudioClip.Get("flesh-burst");
        effects.ToeThitDongClip = AudioClip.Get("ice-burst");
        effects.NoXuongClip = AudioClip.Get("bones-burst");
        effects.LinhLongClip = AudioClip.Get("cage");
        effects.LongRoiClip = AudioClip.Get("cage-fall");
        effects.XuongXupClip = AudioClip.Get("bones-collapse");
        effects.XuongToeClip = AudioClip.Get("bones-shatter");
        effects.ToeManhXuongClip = AudioClip.Get("hit-bone");
        effects.XitDocClip = AudioClip.Get("spray");
    }

    /// <summary>An effect of several parts, silent and still until the hub plays it.</summary>
    private static ParticleSystem Effect(this Entity hub, string name, params ReadOnlySpan<(ParticleLook Look, int Count)> parts)
    {
        ParticleSystem? first = null;
        foreach (var (look, count) in parts)
        {
            var system = EffectPrefabs.Burst(look, count);
            system.PlayOnStart = false;
            if (first != null)
            {
                first.Entity.Holding(new Entity("part").With(system));
                continue;
            }
            first = system;
            hub.Holding(new Entity(name).With(system));
        }
        return first!;
    }

    /// <summary>The effect mirrored, for a hero who looks left.</summary>
    private static ParticleSystem Turned(this ParticleSystem effect)
    {
        effect.Transform.LocalAngles = new Vector3(0, 180, 0);
        return effect;
    }

    /// <summary>The blade that stays in its target. The copy is seen; what it is copied from waits far below the stage.</summary>
    private static ParticleSystem WithStuckSword(this ParticleSystem effect)
    {
        effect.Entity.Holding(new Entity("sword").With(new SpriteRenderer { Sprite = Pictures.Find("effects/stuck-sword"), Order = effect.Order }));
        effect.Transform.LocalPosition = new Vector3(0, -1000, 0);
        return effect;
    }
}
