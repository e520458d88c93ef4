namespace Duskfable.Engine.Tests.Storage;

public sealed class PreferencesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("duskfable-preferences-").FullName;

    public void Dispose()
    {
        Host.Current?.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_disk_that_refuses_stops_nothing_and_is_asked_again()
    {
        using (Start())
        {
            var obstacle = Directory.CreateDirectory(Path.Combine(_folder, "preferences.json.new"));
            Preferences.SetInt("gold", 5);
            Preferences.Flush();
            Assert.Equal((1, 5), (Log.ErrorCount, Preferences.GetInt("gold")));

            obstacle.Delete();
            Preferences.Flush();
            Assert.Contains("gold", File.ReadAllText(Path.Combine(_folder, "preferences.json")));
        }
        using (Start())
            Assert.Equal(5, Preferences.GetInt("gold"));
    }

    [Fact]
    public void The_last_of_many_writes_stays()
    {
        using (Start())
            for (var i = 1; i <= 100; i++)
            {
                Preferences.SetInt("gold", i);
                Preferences.FlushLater();
            }
        using (Start())
            Assert.Equal(100, Preferences.GetInt("gold"));
    }

    [Fact]
    public void Each_type_is_kept_and_another_one_gives_the_default()
    {
        using (Start())
        {
            Preferences.SetInt("gold", 5);
            Preferences.SetFloat("volume", float.NaN);
            Preferences.SetString("name", "Bảo \ud800");
            Preferences.SetString("gold", "five");
        }
        using (Start())
            Assert.Equal((7, "five", float.NaN, true, 0), (Preferences.GetInt("gold", 7), Preferences.GetString("gold"),
                Preferences.GetFloat("volume"), Preferences.GetString("name").StartsWith("Bảo"), Log.ErrorCount));
    }

    [Theory]
    [InlineData("""{"ints":{"gold":""", true)]
    [InlineData("""{"ints":{"gold":"many"}}""", true)]
    [InlineData("""{"strings":{"name":null}}""", true)]
    [InlineData("""{"ints":null}""", false)]
    public void A_broken_file_is_kept_aside(string text, bool broken)
    {
        var file = Path.Combine(_folder, "preferences.json");
        for (var round = 1; round <= 2; round++)
        {
            File.WriteAllText(file, text);
            using (Start())
            {
                Preferences.SetInt("gold", Preferences.GetInt("gold") + 1);
                Assert.Equal(broken, Log.Lines.Any(line => line.Level == LogLevel.Error && line.Text.Contains(file)));
            }
            Assert.Contains("\"gold\": 1", File.ReadAllText(file));
            if (broken)
                Assert.Equal(text, File.ReadAllText($"{file}.broken{round}"));
        }
    }

    [Fact]
    public void What_can_still_be_read_of_a_broken_file_stays()
    {
        File.WriteAllText(Path.Combine(_folder, "preferences.json"),
            """{"ints":{"gems":null,"gold":5,"keys":"many"},"floats":{"volume":0.5},"strings":{"home":{"gold":1},"name":"An","last":"wor""");
        using (Start())
            Assert.Equal((5, 0.5f, "An", false, true),
                (Preferences.GetInt("gold"), Preferences.GetFloat("volume"), Preferences.GetString("name"), Preferences.Has("keys"), Preferences.Damaged));
    }

    /// <summary>Even when the disk takes nothing at first.</summary>
    [Fact]
    public void The_file_is_copied_before_much_of_it_is_deleted()
    {
        var file = Path.Combine(_folder, "preferences.json");
        using (Start())
        {
            Preferences.SetInt("gold", 5);
            Preferences.KeepCopy();
            Preferences.Delete("gold");
            var obstacle = Directory.CreateDirectory(file + ".new");
            Preferences.Flush();
            Assert.Contains("gold", File.ReadAllText(file));
            obstacle.Delete();
        }
        Assert.DoesNotContain("gold", File.ReadAllText(file));
        Assert.Contains("gold", File.ReadAllText(file + ".old1"));
    }

    private Host Start() => new(new HostOptions { SaveFolder = _folder });
}
