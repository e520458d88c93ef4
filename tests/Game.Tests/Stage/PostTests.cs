namespace Duskfable.Game.Tests.Stage;

public sealed class PostTests : ContentTests
{
    /// <summary>A hero who comes up to somebody on his own ground stands so far beside him.</summary>
    private const float Beside = 1.2f;
    /// <summary>Who comes with a wave goes for the hero; by the road it is enough to stand there.</summary>
    private const float LeastRoom = 1.5f, LeastRoomOfWave = 5;
    /// <summary>No middle is higher over the ground.</summary>
    private const float Highest = 2.5f;

    /// <summary>Nobody waits where he could do nothing: over an edge, on a step, walled in, or within something that never lets him see.</summary>
    [Fact]
    public void Everybody_has_room_and_sees_who_comes_up_to_him()
    {
        var idle = new List<string>();
        foreach (var stage in CampaignStage.All)
        {
            using var game = new Host(new HostOptions { Scene = $"b{stage.Number}" });
            // Usually only the ground around the hero is awake.
            Scene.First<SegmentRegionAll2D>()!.prefetchEachSide = CampaignStage.All.Length;
            game.Step();
            var posts = Scene.All<AvatarPooling>(withInactive: true).Where(post => post.prfabPool.Get<EnemyGround>() is not (null or ArenaBoss)).ToArray();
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
        return right - left >= (enemy.isAreaMonster ? LeastRoomOfWave : LeastRoom) && Physics.Ray(place, -Vector2.UnitY, Highest, GameLayers.Ground).Found
            && (Sees(Math.Max(place.X - Beside, left)) || Sees(Math.Min(place.X + Beside, right)));

        bool Sees(float visitor) => !Physics.Line(enemy.startPoint.Position.Flat(), place with { X = visitor }, GameLayers.Sight).Found;
    }
}
