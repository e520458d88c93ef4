namespace Duskfable.Content;

/// <summary>Shows an effect again and again.</summary>
public sealed class Fountain : Component
{
    public string effect = "";
    public float seconds = 1;

    protected override void Started() => CallEvery(nameof(Play), seconds, seconds);

    private void Play()
    {
        var shown = Pool.Spawn(Prefabs.Get($"effects/{effect}"), Transform.Position);
        Pool.Despawn(shown, 2);
    }
}
