namespace Duskfable.Desktop.Tests;

public sealed class KeyNamesTests
{
    /// <summary>The places of keys as the system counts them, and the sign at the first of them: what is A on an English keyboard.</summary>
    [Theory]
    // Russian and Hebrew: the letter at the same place, even where another sign stands.
    [InlineData(4, 'ф', 'ф', 'a')]
    [InlineData(26, '\'', 'ש', 'w')]
    // French and Dvorak: the letter that is on the key, and no other one.
    [InlineData(20, 'a', 'q', 'a')]
    [InlineData(16, ',', 'q', ',')]
    [InlineData(26, ',', 'a', ',')]
    // A French digit needs Shift, and a Russian one doesn't.
    [InlineData(31, 'é', 'q', '2')]
    [InlineData(39, '0', 'ф', '0')]
    // Enter has no letter.
    [InlineData(40, '\r', 'ф', '\r')]
    public void A_key_counts_by_its_letter_or_else_by_its_place(int place, char sign, char signOfFirst, char expected) =>
        Assert.Equal(expected, (char)KeyNames.Sign(place, sign, signOfFirst));
}
