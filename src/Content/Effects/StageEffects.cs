namespace Duskfable.Content;

/// <summary>The effects hub of a stage with everything it shows and plays. Each effect stands ready and is moved to where it is needed.</summary>
public static class StageEffects
{
    public static Entity Build()
    {
        var hub = new Entity("Effects").With(new AudioSource());
        var effects = new EffectController();
        Hits(hub, effects);
        Things(hub, effects);
        Gains(hub, effects);
        Sounds(hub, effects);
        return hub.With(effects);
    }

    private static void Hits(Entity hub, EffectController effects)
    {
        effects.MauFiteu = hub.Effect("MauFiteu", (Looks.Ink, 3), (Looks.Drops, 12), (StageLooks.HitStar, 1));
        effects.MauXanh = hub.Effect("MauXanh", (StageLooks.GreenInk, 3), (StageLooks.GreenDrops, 12), (StageLooks.HitStar, 1));
        effects.TiaLua = hub.Effect("TiaLua", (Looks.Sparks, 14), (Looks.Flash, 1));
        effects.TiaLuaNhoR = hub.Effect("TiaLuaNhoR", (StageLooks.SparksAhead, 6));
        effects.TiaLuaNhoL = hub.Effect("TiaLuaNhoL", (StageLooks.SparksAhead, 6)).Turned();
        effects.FiDaoRParticle = hub.Effect("FiDaoR", (StageLooks.DropsAhead, 9), (Looks.Ink, 1));
        effects.FiDaoLParticle = hub.Effect("FiDaoL", (StageLooks.DropsAhead, 9), (Looks.Ink, 1)).Turned();
        effects.MauChemPhaiParticle = hub.Effect("MauChemPhai", (Looks.Slash, 1), (StageLooks.DropsAhead, 16), (Looks.Ink, 2));
        effects.MauChemTraiParticle = hub.Effect("MauChemTrai", (Looks.Slash, 1), (StageLooks.DropsAhead, 16), (Looks.Ink, 2)).Turned();
        effects.MauPhunParticle = hub.Effect("MauPhun", (StageLooks.Spurt, 2));
        (effects.MauPhunParticle.Rate, effects.MauPhunParticle.Duration) = (16, 1.1f);

        effects.ThitParticle = hub.Effect("Thit", (Looks.Ink, 4), (Looks.Drops, 16), (StageLooks.DarkScraps, 7));
        effects.ThitDongParticle = hub.Effect("ThitDong", (Looks.Crystal, 14), (Looks.Snow, 10), (Looks.Flash, 1));
        effects.XuongParticle = hub.Effect("Xuong", (Looks.Bones, 9), (Looks.Dust, 4));
        effects.ManhXuongParticle = hub.Effect("ManhXuong", (StageLooks.BoneChips, 7));
        effects.XuongXupPhaiParticle = hub.Effect("XuongXupPhai", (StageLooks.FallingBones, 10), (Looks.Dust, 5));
        effects.XuongXupTraiParticle = hub.Effect("XuongXupTrai", (StageLooks.FallingBones, 10), (Looks.Dust, 5)).Turned();
        effects.XuongDauXupPhaiParticle = hub.Effect("XuongDauXupPhai", (StageLooks.FallingSkull, 1));
        effects.XuongDauXupTraiParticle = hub.Effect("XuongDauXupTrai", (StageLooks.FallingSkull, 1)).Turned();
        effects.XuongToePhaiParticle = hub.Effect("XuongToePhai", (StageLooks.FlyingBones, 12), (StageLooks.BoneChips, 6), (Looks.Star, 1));
        effects.XuongToeTraiParticle = hub.Effect("XuongToeTrai", (StageLooks.FlyingBones, 12), (StageLooks.BoneChips, 6), (Looks.Star, 1)).Turned();
        effects.XuongDauToePhaiParticle = hub.Effect("XuongDauToePhai", (StageLooks.FlyingSkull, 1));
        effects.XuongDauToeTraiParticle = hub.Effect("XuongDauToeTrai", (StageLooks.FlyingSkull, 1)).Turned();

        effects.KiemCamPhaiParticle = hub.Effect("KiemCamPhai", (Looks.Sparks, 5)).WithStuckSword();
        effects.KiemCamTraiParticle = hub.Effect("KiemCamTrai", (Looks.Sparks, 5)).WithStuckSword().Turned();
        effects.KiemToePhaiParticle = hub.Effect("KiemToePhai", (StageLooks.SparksAhead, 10), (Looks.Star, 1));
        effects.KiemToeTraiParticle = hub.Effect("KiemToeTrai", (StageLooks.SparksAhead, 10), (Looks.Star, 1)).Turned();
    }

    private static void Things(Entity hub, EffectController effects)
    {
        effects.DatDa = hub.Effect("DatDa", (Looks.Stones, 10), (Looks.Dust, 5));
        effects.TiaNuocParticle = hub.Effect("TiaNuoc", (Looks.Water, 22));
        effects.ManhGo = hub.Effect("ManhGo", (Looks.WoodChips, 9), (Looks.Dust, 2));
        effects.ManhThungGo = hub.Effect("ManhThungGo", (Looks.WoodChips, 14), (Looks.Scraps, 5), (Looks.Dust, 4));
        effects.ManhSu = hub.Effect("ManhSu", (Looks.Porcelain, 13), (Looks.Dust, 3));
        effects.ManhThachAnh = hub.Effect("ManhThachAnh", (Looks.Crystal, 13), (Looks.Sparkles, 6), (Looks.Flash, 1));
        effects.KhoiTuyet = hub.Effect("KhoiTuyet", (Looks.Snow, 18), (Looks.Dust, 3));
        effects.KhoiDen = hub.Effect("KhoiDen", (Looks.Smoke with { Size = (0.5f, 1), Life = (0.35f, 0.65f) }, 8));
        effects.BulletSmoke = hub.Effect("BulletSmoke", (StageLooks.MuzzleSmoke, 5), (Looks.Flash, 1));
        effects.XitDocParticle = hub.Effect("XitDoc", (StageLooks.PoisonMist, 12), (StageLooks.GreenDrops, 6));

        effects.BoomNoParticle = hub.Effect(
            "BoomNo", (Looks.Smoke, 12), (Looks.Flash, 1), (Looks.Fire, 14), (Looks.Star, 1), (Looks.Ring, 1), (Looks.Scraps, 16), (Looks.Embers, 14));
        effects.BoomNoNhoParticle = hub.Effect("BoomNoNho", (Looks.Smoke, 5), (Looks.Flash, 1), (Looks.Fire, 7), (Looks.Star, 1), (Looks.Sparks, 12));
        effects.BomXanhParticle = hub.Effect("BomXanh", (StageLooks.PoisonMist, 16), (Looks.Ring, 1), (StageLooks.GreenDrops, 16), (Looks.Flash, 1));
    }

    private static void Gains(Entity hub, EffectController effects)
    {
        effects.TienVang = hub.Effect("TienVang", (Looks.Sparkles, 6), (StageLooks.CoinFlash, 1));
        effects.DMparticle = hub.Effect("DM", (StageLooks.JadeSparkles, 9), (StageLooks.CoinFlash, 1));
        effects.AnMauParticle = hub.Effect("AnMau", (StageLooks.JadeSparkles, 14), (Looks.Petals, 4), (Looks.Ring, 1));
        effects.LightParticle = hub.Effect("Light", (Looks.Flash, 1), (Looks.Ring, 1), (Looks.Sparkles, 12));
        effects.HoiSinhParticle = hub.Effect("HoiSinh", (Looks.Flash, 1), (Looks.Petals, 18), (StageLooks.RisingSparkles, 20), (Looks.Ring, 1));
        effects.LevelUpParticle = hub.Effect("LevelUp", (Looks.Flash, 1), (Looks.Ring, 1), (StageLooks.RisingSparkles, 18), (Looks.Scraps, 22));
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
            var system = Effects.Burst(look, count);
            system.PlayOnStart = false;
            if (first == null)
                hub.Holding(new Entity(name).With(first = system));
            else
                first.Entity.Holding(new Entity("part").With(system));
        }
        return first!;
    }

    /// <summary>For the side to which the hero looks when it looks left.</summary>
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
