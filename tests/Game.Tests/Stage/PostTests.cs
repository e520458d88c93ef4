namespace Duskfable.Game.Tests.Stage;

public sealed class PostTests : ContentTests
{
    /// <summary>A hero who comes up to somebody on his own ground stands so far beside him.</summary>
    private const float Beside = 2;
    private const float LeastRoom = 1.5f;
    /// <summary>No middle is higher over the ground.</summary>
    private const float Highest = 2.5f;

    /// <summary>Nobody waits where he could do nothing: over an edge, walled in, or within something that never lets him see.</summary>
    [Fact]
    public void Everybody_by_the_road_has_room_and_sees_who_comes_up_to_him()
    {
        var idle = new List<string>();
        foreach (var stage in CampaignStage.All)
        {
            using var game = new Host(new HostOptions { Scene = $"b{stage.Number}" });
            // Usually only the ground around the hero is awake.
            Scene.First<SegmentRegionAll2D>()!.prefetchEachSide = CampaignStage.All.Length;
            game.Step();
            var posts = Scene.All<AvatarPooling>(withInactive: true).Where(post => !post.isAreaMonster && post.prfabPool.Get<EnemyGround>() is not null).ToArray();
            foreach (var post in posts)
                post.isSpawned = true;
            foreach (var post in posts)
            {
                var place = post.Transform.Position;
                post.SpawnEnemy();
                var enemy = Scene.All<EnemyGround>().MinBy(one => Vector3.Distance(one.Transform.Position, place))!;
                if (!CanServe(enemy))
                    idle.Add($"{post.prfabPool.Name} at {CampaignStage.Locate(Scene.Name, place.Flat())}");
                Pool.Despawn(enemy.Entity);
            }
        }
        Assert.True(idle.Count == 0, string.Join(Environment.NewLine, idle));
    }

    private static bool CanServe(EnemyGround enemy)
    {
        var (place, left, right) = (enemy.Transform.Position.Flat(), enemy.boOutL.X, enemy.boOutR.X);
        var visitor = place with { X = place.X - Beside > left ? place.X - Beside : Math.Min(place.X + Beside, right) };
        return right - left >= LeastRoom && Physics.Ray(place, -Vector2.UnitY, Highest, GameLayers.Ground).Found
            && !Physics.Line(enemy.startPoint.Position.Flat(), visitor, GameLayers.Ground, Physics.Solid).Found;
    }
}
