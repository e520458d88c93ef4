using System.Text;

namespace Duskfable.Game.Tests.Stage;

/// <summary>A minute of play with the same seed and keys is the same minute.</summary>
public sealed class SameRunTests : ContentTests
{
    private const int Frames = 3000;
    private static readonly Keys[] Played = [Keys.A, Keys.D, Keys.S, Keys.W, Keys.Left, Keys.Right, Keys.Up, Keys.Space];

    [Theory, InlineData("dojo"), InlineData("companions")]
    public void Twice(string scene)
    {
        string[] first = Play(scene), second = Play(scene);
        for (var i = 0; i < first.Length; i++)
            Assert.Equal(first[i], second[i]);
    }

    /// <summary>Where everything stands, once a second, and what was said.</summary>
    private static string[] Play(string scene)
    {
        using var game = new Host(new HostOptions { Scene = scene, Seed = 7 });
        var story = new List<string>();
        for (var frame = 0; frame < Frames; frame++)
        {
            var key = Played[frame / 20 % Played.Length];
            if (frame % 20 == 0)
                game.Press(key);
            if (frame % 20 == 15)
                game.Release(key);
            game.Step();
            if (frame % 50 == 49)
                story.Add(Poses(frame));
        }
        story.Add(string.Join('\n', Log.Lines).Replace(game.SaveFolder, ""));
        return [.. story];
    }

    private static string Poses(int frame)
    {
        var text = new StringBuilder($"frame {frame}\n");
        foreach (var thing in Scene.All<Transform>())
            text.Append($"{thing.Name} {thing.Position} {thing.Angles}\n");
        return text.ToString();
    }
}
