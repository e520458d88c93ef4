namespace Duskfable.Content;

/// <summary>Which relic lies here, as its map says: "atf001" to "atf025".</summary>
public sealed class RelicName : Component, IAfterLoad
{
    public string relic = "atf001";
    public Atf place = null!;

    void IAfterLoad.AfterLoad() => Assets.Expect<ArtifactData>($"artifacts/{relic}");

    protected override void Created() => place.artifactData = Assets.Get<ArtifactData>($"artifacts/{relic}")!;
}
