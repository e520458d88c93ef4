using Duskfable.Content;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

internal sealed class MenuFrame() : SceneFrame(MenuScene.Name)
{
    public override string What => "a frame with the shop standing open, over a step of 300 bodies in the physics library alone";
    public override double Limit => 0.8;

    protected override void Prepare(Host host)
    {
        const int shop = 0;
        MenuUIManager.Instance.tabs.Select(shop);
    }
}
