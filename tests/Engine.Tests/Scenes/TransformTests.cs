namespace Duskfable.Engine.Tests.Scenes;

public sealed class TransformTests
{
    private const float Tolerance = 0.0005f;

    [Theory]
    [InlineData(0, 0, 0, 0, 0, 0)]
    [InlineData(0, 180, 0, 0, 180, 0)]
    [InlineData(0, -180, 0, 0, 180, 0)]
    [InlineData(0, 180, 330, 0, 180, 330)]
    [InlineData(0, 180, -30, 0, 180, 330)]
    [InlineData(0, 0, 180, 0, 0, 180)]
    [InlineData(0, 90, 0, 0, 90, 0)]
    [InlineData(20, 200, 340, 20, 200, 340)]
    [InlineData(-15, 0, 180, 345, 0, 180)]
    [InlineData(160, -110, 180, 20, 70, 0)]
    [InlineData(90, 40, 0, 90, 40, 0)]
    public void Angles_are_read_back_as_written(float x, float y, float z, float readX, float readY, float readZ)
    {
        var transform = new Entity().Transform;
        transform.Angles = new(x, y, z);
        Near(new(readX, readY, readZ), transform.Angles);
    }

    [Fact]
    public void A_yaw_of_90_turns_the_forward_axis_to_the_right_and_one_of_180_mirrors()
    {
        var transform = new Entity().Transform;
        transform.Angles = new(0, 90, 0);
        Near(new(1, 0, 0), transform.Forward);
        transform.Angles = new(0, 180, 30);
        Near(new(-MathF.Cos(MathF.PI / 6), 0.5f, 0), transform.Right);
    }

    [Fact]
    public void A_child_follows_its_parents_even_when_nobody_looked_in_between()
    {
        Entity root = new(), middle = new(), leaf = new();
        root.Holding(middle.Holding(leaf));
        leaf.Transform.LocalPosition = new(1, 0, 0);
        Near(new(1, 0, 0), leaf.Transform.Position);

        middle.Transform.LocalPosition = new(0, 2, 0);
        root.Transform.Angles = new(0, 180, 0);
        root.Transform.Position = new(10, 0, 5);
        root.Transform.Scale = new(2, 1, 1);
        Near(new(8, 2, 5), leaf.Transform.Position);

        leaf.Transform.Position = new(0, 0, 0);
        Near(new(5, -2, 5), leaf.Transform.LocalPosition);
    }

    [Fact]
    public void Below_a_mirrored_parent_turns_are_seen_the_other_way()
    {
        Entity root = new(), arm = new(), hand = new();
        root.Holding(arm.Holding(hand));
        root.Transform.Scale = new(-1, 1, 1);
        arm.Transform.LocalAngles = new(0, 0, 30);
        hand.Transform.LocalPosition = new(0, 2, 0);
        hand.Transform.LocalAngles = new(0, 0, 15);
        Near(new(1, 2 * MathF.Cos(MathF.PI / 6), 0), hand.Transform.Position);
        Near(new(0, 0, 315), hand.Transform.Angles);
        hand.Transform.Angles = new(0, 0, 315);
        Near(new(0, 0, 15), hand.Transform.LocalAngles);
        Near(new(-1, 1, 1), hand.Transform.WorldScale);
    }

    [Fact]
    public void Attaching_keeps_the_place_in_the_world_or_the_pose_toward_the_parent()
    {
        Entity platform = new(), hero = new();
        platform.Transform.Position = new(3, 4, 0);
        platform.Transform.Angles = new(0, 0, 90);
        hero.Transform.Position = new(5, 5, 1);

        hero.Transform.Attach(platform.Transform);
        Near(new(5, 5, 1), hero.Transform.Position);
        Near(new(0, 0, 0), hero.Transform.Angles);
        platform.Transform.Move(new(1, 0, 0));
        Near(new(6, 5, 1), hero.Transform.Position);

        hero.Transform.Attach(null);
        platform.Transform.Move(new(1, 0, 0));
        Near(new(6, 5, 1), hero.Transform.Position);

        hero.Transform.Attach(platform.Transform, keepWorld: false);
        Near(new(6, 5, 1), hero.Transform.LocalPosition);
    }

    [Fact]
    public void Turning_for_hours_keeps_a_flat_thing_flat()
    {
        var transform = new Entity().Transform;
        transform.Angles = new(0, 180, 0);
        for (var i = 0; i < 100_000; i++)
            transform.Turn(new(0, 0, 1), 3.6f);
        Assert.Equal((0, 180), (transform.Angles.X, transform.Angles.Y));
        Assert.Equal(0, MathF.Sin(MathHelper.ToRadians(transform.Angles.Z)), 0.01f);
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(5, 5)]
    [InlineData(9, 5)]
    [InlineData(-7, -7)]
    public void A_step_lands_on_the_target_or_moves_away_without_limit(float step, float reached) =>
        Near(new(reached * 0.6f, reached * 0.8f, 0), Transform.Approach(Vector3.Zero, new(3, 4, 0), step));

    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < Tolerance, $"expected {expected}, was {actual}");
}
