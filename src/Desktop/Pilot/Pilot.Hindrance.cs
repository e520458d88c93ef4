using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>What stopped him, as far as it can be seen from where he stands.</summary>
internal sealed partial class Pilot
{
    private static string Hindrance()
    {
        const float near = 2.5f;
        const float beside = 4;
        const float ahead = 1.2f;
        var stage = MainEventsLog.Instance;
        if (stage is null)
            return "";
        if (Scene.All<CongChao>(withInactive: true).Length == 0)
            return ", and no map of this stage has a gate";
        if (IsLockedOut(stage))
            return ", before a locked door and without a key";
        if (Array.Find(Seen.All<EnemyBase>(), enemy => enemy.isAreaMonster && !enemy.isAlreadyDie) is { } foe)
            return $", and in the arena {foe.Entity.Name} is left at {Locate(foe.Transform.Position.Flat())}";
        var way = Hero.PlayerLooksRight ? 1 : -1;
        foreach (var zone in Seen.All<Collider>())
        {
            if (IsHarm(zone) && MathF.Abs(zone.Bounds.Centre.X - Place.X - way * near) < beside && MathF.Abs(zone.Bounds.Centre.Y - Place.Y) < beside)
                return $", before something that hurts: {(zone.Entity.Parent ?? zone.Entity).Name}";
        }
        if (Physics.Ray(Place, new Vector2(way, 0), near, GameLayers.Ground) is { Found: true } wall)
            return $", and in his way is: {wall.Entity!.Name}";
        return FloorAt(Place.X + way * ahead, Place.Y) is null ? ", and ahead is nothing to stand on" : "";
    }

    private static bool IsHarm(Collider zone) => zone.Tag is GameTags.Trap or GameTags.TrapLua or GameTags.TrapDoc or GameTags.TrapSet;
}
