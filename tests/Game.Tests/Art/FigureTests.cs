using System.Text.Json;

namespace Duskfable.Game.Tests.Art;

public sealed class FigureTests : IDisposable
{
    private readonly Host _host = new(new HostOptions());

    public void Dispose() => _host.Dispose();

    /// <summary>What <see cref="Moves.Fighter"/> plays, each figure in its own way.</summary>
    [Theory]
    [InlineData("idle"), InlineData("walk"), InlineData("run"), InlineData("attack"), InlineData("daze"), InlineData("death")]
    public void Every_figure_can_live_as_an_enemy(string clip)
    {
        foreach (var name in Pictures.Names("figures"))
        {
            var figure = Place(Path.GetFileName(name));
            Assert.True(figure.Has(clip), $"{name} has no clip {clip}");
        }
    }

    [Fact]
    public void Every_clip_of_every_plan_plays_on_every_figure_that_it_is_for()
    {
        var played = 0;
        foreach (var file in Directory.EnumerateFiles(Path.Combine(App.ContentFolder, "art", "figures", "plans")))
        {
            using var plan = JsonDocument.Parse(File.ReadAllText(file));
            foreach (var figure in plan.RootElement.GetProperty("figures").EnumerateObject())
            {
                var animator = Place(figure.Name);
                foreach (var clip in plan.RootElement.GetProperty("clips").EnumerateObject())
                {
                    animator.Play(clip.Name);
                    _host.Step(2);
                    played++;
                }
            }
        }
        Assert.True(played > 300);
        Assert.DoesNotContain(Log.Lines, line => line.Level == LogLevel.Error);
    }

    /// <summary>Also whoever carries a door, a tail or a parasol that he doesn't stand on.</summary>
    [Theory]
    [InlineData("knocked"), InlineData("thrown"), InlineData("death")]
    public void No_giant_who_has_fallen_sticks_in_the_ground(string clip)
    {
        const float unseen = 0.3f;
        using var build = JsonDocument.Parse(File.ReadAllText(Path.Combine(App.ContentFolder, "art", "figures", "plans", "giants.json")));
        var fallen = build.RootElement.GetProperty("figures").EnumerateObject().Select(figure => Place(figure.Name)).ToList();
        fallen.ForEach(figure => figure.Play(clip));
        _host.Step(150);
        foreach (var figure in fallen.Select(animator => animator.Need<Puppet>()))
        {
            foreach (var limb in (string[])["arm_f", "arm_b", "blade", "head", "shield", "tail1", "hair", "flap"])
                Assert.False(figure.HasLimb(limb) && figure.TipOf(limb).Y < -unseen, $"{figure.Figure}: {limb} at {figure.TipOf(limb).Y}");
        }
    }

    private static Animator Place(string figure) => Scene.Add(new Entity(figure).With(new Puppet(figure), new Animator())).Need<Animator>();
}
