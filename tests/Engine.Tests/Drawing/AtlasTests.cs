using Microsoft.Xna.Framework;

namespace Duskfable.Engine.Tests.Drawing;

/// <summary>Pictures leave their pages when no scene wants them any more, and come back without a stop.</summary>
public sealed class AtlasTests : IDisposable
{
    private const string Jar = "atlas/jar", Lid = "atlas/lid", Bell = "atlas/bell";

    private readonly Host _host = new(new HostOptions());

    public void Dispose() => _host.Dispose();

    /// <summary>Those of a scene leave together, and some stay for long. Whatever lies between them is used again.</summary>
    [Fact]
    public void Pages_on_which_pictures_come_and_go_for_ever_stay_few()
    {
        const int size = 2048, largest = 300, scenes = 500, ofScene = 200, longest = 20, mostPages = 3;
        var pages = new List<AtlasRows>();
        var lying = new List<(AtlasRows Page, Rectangle Place, int Until)>();
        for (var scene = 0; scene < scenes; scene++)
        {
            for (var i = 0; i < ofScene; i++)
                Lay(Rng.Int(8, largest), Rng.Int(8, largest), i == 0 ? scene + longest : scene);
            Leave(scene);
        }
        Assert.InRange(pages.Count, 1, mostPages);

        Leave(int.MaxValue);
        Assert.All(pages, page => Assert.True(page.IsEmpty && page.TryTake(size, size, out _) && !page.TryTake(1, 1, out _)));

        void Lay(int wide, int high, int until)
        {
            Point corner = default;
            var page = pages.Find(page => page.TryTake(wide, high, out corner));
            if (page is null)
            {
                pages.Add(page = new AtlasRows(size, size));
                Assert.True(page.TryTake(wide, high, out corner));
            }
            var place = new Rectangle(corner.X, corner.Y, wide, high);
            Assert.True(new Rectangle(0, 0, size, size).Contains(place));
            Assert.DoesNotContain(lying, other => other.Page == page && other.Place.Intersects(place));
            lying.Add((page, place, until));
        }

        void Leave(int scene)
        {
            foreach (var (page, place, _) in lying.Where(picture => picture.Until <= scene))
                page.GiveBack(place);
            lying.RemoveAll(picture => picture.Until <= scene);
        }
    }

    /// <summary>What nobody asks for in time has to be painted while the frame that shows it waits.</summary>
    [Fact]
    public void Each_scene_asks_for_its_pictures_also_for_those_of_templates_and_assets_that_others_have_used()
    {
        var folder = Directory.CreateDirectory(Path.Combine(Pictures.Folder, "atlas"));
        foreach (var name in (string[])[Jar, Lid, Bell])
            File.WriteAllText(Path.Combine(Pictures.Folder, name + ".svg"), """<svg width="64" height="64"></svg>""");
        Prefabs.Register(Lid, static () => Picture(Pictures.Find(Lid)));
        Prefabs.Register(Jar, static () => Picture(Pictures.Find(Jar)).Holding(Scene.Copy(Prefabs.Get(Lid))));
        SceneLoader.Register("with jar", static () => Scene.Add(Picture(Assets.Get<Sprite>(Bell)).Holding(Scene.Copy(Prefabs.Get(Jar)))));
        SceneLoader.Register("bare", static () => { });
        var pictures = Array.ConvertAll([Jar, Lid, Bell], name => Pictures.Find(name)!.Painting!);
        try
        {
            foreach (var (scene, wants) in (ReadOnlySpan<(string, bool)>)[("with jar", true), ("bare", false), ("with jar", true)])
            {
                Scene.Load(scene);
                _host.Step();
                Assert.All(pictures, picture => Assert.Equal(wants, picture.LastScene == Atlas.Scene));
            }
        }
        finally
        {
            folder.Delete(recursive: true);
        }

        static Entity Picture(Sprite? sprite) => new Entity().With(new SpriteRenderer { Sprite = sprite });
    }
}
