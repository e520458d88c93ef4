namespace Duskfable.Engine.Tests.Drawing;

public sealed class CameraTests
{
    [Theory]
    [InlineData(1920, 1080, 1920, 1080)]
    [InlineData(900, 900, 900, 506)]
    [InlineData(3000, 720, 1280, 720)]
    public void The_picture_keeps_its_proportions_and_17_units_of_height(int width, int height, int pictureWidth, int pictureHeight)
    {
        using var host = new Host(new HostOptions { WindowSize = new(width, height) });
        var camera = new Camera();
        Scene.Add(new Entity { Transform = { Position = new(100, 8.5f, -10) } }.With(camera));

        Assert.Equal(new Vector2(pictureWidth, pictureHeight), Display.Size);
        Assert.Equal(17, camera.View.Size.Y, 1e-4f);
        Assert.Equal(30.2f, camera.View.Size.X, 0.1f);
        Assert.True(Vector2.Distance(Display.Size / 2, camera.ToScreen(new(100, 8.5f, 3))) < 0.01f);
        Assert.Equal(0, camera.ToScreen(new(100, 17, 0)).Y, 0.01f);
        Assert.True(Vector2.Distance(new(camera.View.Max.X, 0), camera.ToWorld(Display.Size).Flat()) < 0.001f);
    }

    [Fact]
    public void The_rig_follows_only_beyond_its_window_and_stays_within_the_limits()
    {
        using var host = new Host(new HostOptions());
        var target = Scene.Add(new Entity()).Transform;
        var rig = new CameraRig { Target = target, WindowWidth = 0.2f, Limits = new(new(-100, -8.5f), new(60, 100)) };
        var eye = Scene.Add(new Entity().With(new Camera(), rig)).Transform;
        var half = Camera.Main!.View.Size.X / 2;
        host.Step();

        target.Position = new(half * 0.19f, 0, 0);
        host.Step(100);
        Assert.Equal(Vector3.Zero, eye.Position);

        target.Position = new(20, 0, 0);
        host.Step(100);
        Assert.Equal(20 - half * 0.2f, eye.Position.X, 0.01f);

        target.Position = new(500, -500, 0);
        host.Step(200);
        Assert.Equal(60 - half, eye.Position.X, 0.01f);
        Assert.Equal(0, eye.Position.Y, 0.01f);
    }

    [Fact]
    public void Shakes_fade_out_and_never_move_the_place_that_the_game_knows()
    {
        using var host = new Host(new HostOptions());
        var rig = new CameraRig();
        var eye = Scene.Add(new Entity().With(new Camera(), rig));
        host.Step();
        rig.Shake(99);
        rig.Shake(2);
        rig.StartShake();
        host.Step(5);
        Assert.NotEqual(Vector2.Zero, Camera.Main!.Shake);
        Assert.Equal(Vector3.Zero, eye.Transform.Position);
        host.Step(100);
        Assert.NotEqual(Vector2.Zero, Camera.Main!.Shake);
        rig.StopShake();
        host.Step(50);
        Assert.Equal(Vector2.Zero, Camera.Main!.Shake);
    }
}
