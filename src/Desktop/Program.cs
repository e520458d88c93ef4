using Duskfable.Desktop;
using Microsoft.Xna.Framework.Graphics;

var options = new Options();
try
{
    options = Options.Read(args);
    if (options.Help)
    {
        Console.WriteLine(Options.Usage);
        return 0;
    }

    Registry.RegisterAll();
    if (options.TiledProject is { } project)
    {
        using var game = new Host(new HostOptions());
        Run.Write("--tiled-project", project, Duskfable.Engine.Maps.TiledProject.Write);
        return 0;
    }

    // Built here, the game reads the maps where they are drawn, so that a change of one costs no build.
    var drawn = Path.Combine(AppContext.BaseDirectory, "../../../../Content/stages");
    if (Directory.Exists(drawn))
        Duskfable.Engine.Maps.Stage.Folder = Path.GetFullPath(drawn);

    if (options.Start is var (segment, feet))
        options.Scene = CampaignStage.BeginAt(segment, feet) ?? throw NoSegment(segment);
    if (options.Segment is { } shown)
    {
        (options.Scene, var size) = CampaignStage.Show(shown) ?? throw NoSegment(shown);
        options.FitTo(size);
        Display.Proportions = size.X / size.Y;
    }
    if (options.Scene.Length == 0)
        options.Scene = SceneLoader.Names[0];
    if (!SceneLoader.Has(options.Scene))
        throw Unknown("scene", options.Scene, SceneLoader.Names);

    using var run = new Run(options);
    run.MakeFolders();
    if (options.Headless)
    {
        run.Start();
        while (!run.Over)
            run.Step();
    }
    else
    {
        Window.Show(run);
    }
    return run.End();
}
catch (WrongUse e)
{
    Console.Error.WriteLine(e.Message);
    Console.Error.WriteLine("./play --help lists all words.");
    return 2;
}
catch (NoSuitableGraphicsDeviceException)
{
    var fault = $"The graphics could not be started.\n{GraphicsNeeded()}";
    Console.Error.WriteLine(fault);
    // Whoever has clicked on the game sees no console.
    if (!options.Scripted)
        Window.ShowFault(fault);
    return 1;
}

static string GraphicsNeeded() => OperatingSystem.IsLinux()
    ? "The game needs a screen, a driver with OpenGL, and the system's libraries libGL, libX11 and libXext."
    : "The game needs a driver with OpenGL; a newer one from the maker of the graphics card may help.";

static WrongUse NoSegment(string name) => Unknown("segment", name, [.. CampaignStage.All.SelectMany(stage => stage.Segments)]);

static WrongUse Unknown(string kind, string name, IReadOnlyList<string> known)
{
    var hint = Spelling.Hint(name, known);
    if (hint.Length == 0)
    {
        var family = name.Split('-')[0];
        IReadOnlyList<string> alike = [.. known.Where(other => other.StartsWith(family, StringComparison.Ordinal))];
        hint = $": there are {string.Join(", ", alike.Count > 0 ? alike : known)}";
    }
    return new($"there is no {kind} \"{name}\"{hint}");
}
