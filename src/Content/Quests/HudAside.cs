namespace Duskfable.Content;

/// <summary>The play screen steps aside as long as this is shown: nobody counts lanterns while somebody talks.</summary>
internal sealed class HudAside : Component
{
    private static readonly string[] Screens = ["Hud", "Numbers"];

    protected override void Enabled() => Fade(0);
    protected override void Disabled() => Fade(1);

    private static void Fade(float alpha)
    {
        foreach (var name in Screens)
            if (Scene.FirstNamed(name) is { } screen)
                (screen.Get<Group>() ?? screen.Add<Group>()).Alpha = alpha;
    }
}
