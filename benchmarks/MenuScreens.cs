using Duskfable.Content;
using Duskfable.Game;
using Microsoft.Xna.Framework;

namespace Duskfable.Benchmarks;

/// <summary>Every tab, room and sheet of the menu, opened one after the other in a window.</summary>
internal static class MenuScreens
{
    /// <summary>Somebody looks at the village square first. Meanwhile the pictures of the screens are painted.</summary>
    private const int FirstFrames = 1000;
    private const int FramesBetween = 100;

    /// <summary>
    /// The worst of all screens. The measure opens one itself, and may have a frame drawn to its last pixel. Those above the limit are named.
    /// </summary>
    public static double Worst(double limit, Func<Host, Action, Action, double> measure) => GraphicsWindow.Measure(device =>
    {
        Display.Open(device);
        Registry.RegisterAll();
        using var host = new Host(new HostOptions { Scene = MenuScene.Name });
        var (worst, menu) = (0.0, MenuUIManager.Instance);
        var pixel = new Color[1];
        for (var i = 0; i < FirstFrames; i++)
            Draw();
        for (var i = 0; i < menu.menuTabContainer.Length; i++)
        {
            var tab = i;
            Look($"tab {tab + 1}", () => menu.tabs.Select(tab), () => menu.tabs.Select(MenuUIManager.Home));
        }
        foreach (var room in Scene.All<Room>(withInactive: true))
            Look(room.Name, room.Open, room.Close);
        foreach (var sheet in Scene.All<PaperPanel>(withInactive: true))
            Look(sheet.Name, sheet.Open, sheet.Close);
        return worst;

        void Look(string name, Action open, Action close)
        {
            var result = measure(host, open, Draw);
            if (result > limit)
                Console.WriteLine($"      {name}: {result:0.0}");
            worst = Math.Max(worst, result);
            close();
            host.Step(FramesBetween);
            Draw();
        }

        void Draw()
        {
            host.Step(1);
            // Reading a pixel waits for all that was to be drawn: else the next picture pays for this one.
            device.GetBackBufferData(new Rectangle(0, 0, 1, 1), pixel, 0, 1);
            device.Present();
        }
    });
}
