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

    private Host Start() => new(new HostOptions { SaveFolder = _folder });
}
