namespace Duskfable.Game.Tests.Core;

public sealed class SeenStateTests
{
    /// <summary>Our token, the cloud's, and what is left without and with a preference for the cloud; a dash is no entry.</summary>
    [Theory]
    [InlineData("-", "BIO", "BIO", "BIO")]
    [InlineData("BIO", "bio", "BIO", "BIO")]
    [InlineData("", "BIO", "BIO", "BIO")]
    [InlineData("BIO", "ENDING:a", "ENDING:a", "ENDING:a")]
    [InlineData("ending:a", "BIO", "ending:a", "ending:a")]
    [InlineData("ENDING:a", "ENDING:b", "ENDING:a", "ENDING:b")]
    [InlineData("BIO", "OTHER", "BIO", "OTHER")]
    public void What_was_seen_furthest_is_kept(string ours, string theirs, string kept, string preferred)
    {
        foreach (var (preferCloud, expected) in new[] { (false, kept), (true, preferred) })
        {
            List<NPCProfileReadStateEntry> local = ours == "-" ? [] : [new() { profileId = "Mai", seenToken = ours }];
            var changed = SeenCharacters.Merge(local, [new() { profileId = " mai ", seenToken = theirs }, new() { profileId = " " }], preferCloud);
            Assert.Equal(expected, Assert.Single(local).seenToken);
            Assert.Equal(expected != ours, changed);
        }
    }
}
