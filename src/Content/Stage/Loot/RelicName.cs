namespace Duskfable.Content;

/// <summary>Which relic lies here, as its map says: "atf001" to "atf025".</summary>
public sealed class RelicName : Component
{
    public string relic = "atf001";
    public Atf place = null!;

    protected override void Created() => place.artifactData = Assets.Get<ArtifactData>($"artifacts/{relic}")!;
}
