using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>What he sees coming in a duel: marks, weapons, and what flies.</summary>
internal sealed partial class Pilot
{
    /// <summary>A place that hurts, how it moves, and from when until when, in seconds from now.</summary>
    private readonly record struct Danger(Vector2 Min, Vector2 Max, Vector2 Speed, float From, float Until, float Weight)
    {
        public bool Meets(float x, float y, float t) => t >= From && t <= Until
            && x + HalfBody > Min.X + Speed.X * t && x - HalfBody < Max.X + Speed.X * t
            && y + BodyHeight > Min.Y + Speed.Y * t && y < Max.Y + Speed.Y * t;
    }

    private const float Certain = 100;
    private const float Soon = 0.4f;

    /// <summary>What a boss's movements call when they strike.</summary>
    private static readonly string[] Blows =
    [
        "Attack", "AttackOneHit", "EnableCollider", "Chem", "Kick", "LenKhien", "Phun", "Ban", "Xien", "Roi", "SummonChong", "SummonChongX5",
        "QuaiDash", "Ban1MuiTen", "BanThuong", "NemBom", "IaBom", "BanLen",
    ];

    private readonly List<Danger> _dangers = [];
    /// <summary>Where each thing that hurts was in the last frame.</summary>
    private readonly Dictionary<Component, Vector2> _places = [];
    /// <summary>Seconds until the boss strikes.</summary>
    private float _windUp;

    private void See(ArenaBoss boss)
    {
        _dangers.Clear();
        _windUp = float.PositiveInfinity;
        foreach (var blow in Blows)
        {
            if (boss.animator.Until(blow) is >= 0 and var left)
                _windUp = Math.Min(_windUp, left);
        }
        foreach (var omen in Scene.All<Omen>())
            Heed(omen);
        foreach (var box in Scene.All<EnemyColliderDamage>())
        {
            var weight = Math.Clamp(3.5f * Certain * box.force * box.damage / Hero.WholeHp, 8, 130);
            foreach (var shape in box.Entity.GetAll<Collider>())
            {
                if (shape.Running)
                    Fear(box, shape.Bounds, weight);
            }
        }
        foreach (var shot in Scene.All<SpamDanMuiTen>())
        {
            if (shot.active)
                Fear(shot.Transform, 0.4f, shot.Transform.Right.Flat() * shot.speed);
        }
        foreach (var bell in Scene.All<DanBell>())
        {
            if (!bell.isBayNgang)
                Fear(bell.Transform, bell.radius, new Vector2(0, -bell.dropSpeed));
        }
        foreach (var stone in Scene.All<ThienThachBossChuy>())
            Fear(stone.Transform, stone.thienThachRadius, stone.Way * stone.thienThachSpeed);
        foreach (var flame in Scene.All<OrochiSoul>())
        {
            if (!flame.EnemyDead)
                Fear(flame, Around(flame.Transform, 1), 2 * Certain);
        }
        foreach (var flask in Scene.All<ParabolaBullet>())
            Fear(flask, Around(flask.Transform, 0.7f), Certain);
        foreach (var other in Scene.All<EnemyBase>())
        {
            if (other != boss && other.currentHealth > 0 && other is not DamageTrigger)
                Fear(other, Around(other.Transform, 0.7f), Certain / 2);
        }
        Know(boss);
    }

    /// <summary>A mark says where and when; what stands on the ground will shoot up from there. He needs a moment to notice it.</summary>
    private void Heed(Omen omen)
    {
        const float notice = 0.14f;
        const float early = 0.06f;
        const float late = 0.26f;
        const float way = 7;
        const float run = 0.6f;
        const float column = 6.5f;
        const float low = 0.3f;
        if (omen.Left <= 0 || omen.Left > omen.seconds - notice || omen.picture.Entity.Get<SpriteRenderer>() is not { } look)
            return;
        // It is still growing.
        var place = look.Bounds;
        var half = place.Size / 2 / Math.Clamp(omen.picture.Scale.X, 0.1f, 1);
        var up = look.Sprite!.Pivot.Y < low && place.Size.X < column ? 2 : 0;
        // A long way is a run: it takes him a while to come by.
        var until = omen.Left + (place.Size.X > way ? run : late);
        _dangers.Add(new Danger(place.Centre - half, place.Centre + half + new Vector2(0, up), default, omen.Left - early, until, Certain));
    }

    /// <summary>Some he has met before: who turns round will run back, and who whirls hurts all round.</summary>
    private void Know(ArenaBoss boss)
    {
        const float way = 6;
        const float height = 2.2f;
        if (boss is Enemy_EliteXoay { dashTimer: > 0 } lady && (lady.isXoay || lady.isDash || lady.isDashChem))
            Fear(lady, Around(lady.colliderXoayKiem, lady.isXoay ? lady.xoayKiemRaidus : lady.dashSkillRadius), Certain);
        if (boss is not (Boss3 { dayKhiening: true, gate.Active: false } or Enemy_Ceberus { animator.Playing: "RamRun", colliderMelee.Active: false }))
            return;
        var (x, ahead) = (boss.Transform.Position.X, boss.LooksRight ? way : -way);
        _dangers.Add(new Danger(
            new Vector2(Math.Min(x, x + ahead), boss.boOutL.Y), new Vector2(Math.Max(x, x + ahead), boss.boOutL.Y + height), default, 0.3f, 0.9f, Certain));
    }

    private static Bounds Around(Transform thing, float radius) =>
        new(thing.Position.Flat() - new Vector2(radius), thing.Position.Flat() + new Vector2(radius));

    private void Fear(Transform thing, float radius, Vector2 speed)
    {
        var place = Around(thing, radius);
        _dangers.Add(new Danger(place.Min, place.Max, speed, 0, Ahead, Certain));
    }

    /// <summary>What moves goes on as it has in the last frame.</summary>
    private void Fear(Component thing, Bounds place, float weight)
    {
        const float slow = 1;
        const float jump = 45;
        const float crawl = 4.2f;
        var speed = (place.Centre - _places.GetValueOrDefault(thing, place.Centre)) / Time.StepDelta;
        _places[thing] = place.Centre;
        if (thing.Entity.Get<SauDatManager>() is not null)
            speed = new Vector2(crawl * MathF.Sign(thing.Transform.Right.X), 0);
        else if (speed.Length() > jump)
            speed = default;
        // From what stands he keeps away: a cut carries him on a little.
        var (until, room) = speed.Length() > slow ? (1, default) : (Soon, new Vector2(HalfBody, 0));
        _dangers.Add(new Danger(place.Min - room, place.Max + room, speed, 0, until, weight));
    }
}
