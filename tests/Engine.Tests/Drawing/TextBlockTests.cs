namespace Duskfable.Engine.Tests.Drawing;

/// <summary>Texts are measured and broken into lines without a window.</summary>
public class TextBlockTests
{
    [Theory]
    [InlineData("Ruộng bậc thang", 0, 1)]
    [InlineData("one two three", 10, 3)] // too narrow: a word a line
    [InlineData("one two three", 1000, 1)]
    [InlineData("one\ntwo three", 1000, 2)]
    [InlineData("<color=#FFD54A>one</color> <size=10>two</size>", 1000, 1)]
    [InlineData("", 0, 1)]
    [InlineData("Happy new year🎉!", 0, 1)] // no font has such signs
    public void Breaks_lines(string text, float width, int lines)
    {
        var block = Set(text, width);
        Assert.Equal(lines, block.Lines);
        Assert.Equal(lines * 28 * 1.29f, block.Size.Y, 0.01f);
    }

    [Fact]
    public void Tags_take_no_room_and_other_brackets_do()
    {
        Assert.Equal(Set("red").Size, Set("<color=red>red</color>").Size);
        Assert.Equal(Set("red").Size, Set("<color=#F00>red</color>").Size);
        Assert.True(Set("3 < 4 > 2").Size.X > Set("3 2").Size.X);
        Assert.True(Set("<size=56>red</size>").Size.X > Set("red").Size.X * 1.9f);
    }

    [Fact]
    public void Spaces_at_a_break_take_no_room()
    {
        var word = Set("three").Size.X;
        Assert.Equal(word, Set("one three", word + 1).Size.X, 0.01f);
        Assert.Equal(word, Set("three   ").Size.X, 0.01f);
    }

    [Theory]
    [InlineData("one two three four", 2)]
    [InlineData("one two three four\none", 3)]
    public void No_single_word_is_left_for_a_last_line(string text, int lines)
    {
        var block = Set(text, Set(text).Size.X - 1);
        Assert.Equal(lines, block.Lines);
        Assert.True(block.Size.X < Set("one two three").Size.X);
    }

    private static TextBlock Set(string text, float width = 0)
    {
        var block = new TextBlock();
        block.Set(text, new TextStyle(FontFace.Reading, 28) { Width = width });
        return block;
    }
}
