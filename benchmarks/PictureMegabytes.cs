using Duskfable.Content;

namespace Duskfable.Benchmarks;

internal sealed class PictureMegabytes : Benchmark
{
    /// <summary>So many pictures are laid on their pages by then that no more come by themselves.</summary>
    private const int Frames = 400;
    /// <summary>From one stage to the next that is looked at: each has scenery of its own.</summary>
    private const int Step = 5;

    public override string What => "megabytes that pictures take at most on the way through a dozen stages, with the menu between them";
    public override double Limit => 250;

    public override double Measure() => GraphicsWindow.Measure(device =>
    {
        Display.Open(device);
        Registry.RegisterAll();
        using var host = new Host(new HostOptions { Scene = MenuScene.Name });
        double most = 0;
        for (var stage = 1; stage <= CampaignStage.All.Length; stage += Step)
        {
            Look($"b{stage}");
            Look(MenuScene.Name);
        }
        return most;

        void Look(string scene)
        {
            Scene.Load(scene);
            for (var i = 0; i < Frames; i++)
            {
                host.Step();
                most = Math.Max(most, Atlas.Megabytes);
            }
        }
    });
}
