namespace Duskfable.Tests;

/// <summary>A test of the game with all that it ships. What is saved lies in a folder of its own, and goes with it.</summary>
public abstract class ContentTests : IDisposable
{
    private string? _saves;

    protected ContentTests() => Registry.RegisterAll();

    protected string Saves => _saves ??= Directory.CreateTempSubdirectory("duskfable-").FullName;

    public virtual void Dispose()
    {
        if (_saves is not null)
            Directory.Delete(_saves, recursive: true);
    }
}
