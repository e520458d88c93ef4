using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// The drawings of the content's folder "art". Each is a sprite by its path there without the ending: "stage/jar", "icons/gold".
/// Sizes come from the files' first lines, so they are known without a window, too.
/// </summary>
public static partial class Pictures
{
    /// <summary>A canvas is as high as this many drawing units, the world's view as this many world units.</summary>
    internal const float CanvasHeight = 1080, WorldHeight = 17;

    /// <summary>The folders whose drawings are made for canvases, at the scale of one unit a pixel at full size.</summary>
    private static readonly string[] CanvasFolders = ["screens", "icons", "glyphs"];

    private static readonly Dictionary<string, Sprite?> Sprites = [];
    private static readonly Dictionary<string, Dictionary<string, PictureNote>> Notes = [];

    internal static string Folder => Path.Combine(App.ContentFolder, "art");

    /// <summary>
    /// The sprite of a drawing, or null when there is none. It may be placed at once, and is painted by the time that a frame draws it.
    /// </summary>
    public static Sprite? Find(string name)
    {
        if (!Sprites.TryGetValue(name, out var sprite))
            Sprites[name] = sprite = Load(name);
        else if (sprite?.Painting is { } painting)
            Atlas.Ask(painting);
        return sprite;
    }

    /// <summary>The drawing as finely painted as it takes to show it this many pixels high. Sheets of scenery are soft in any case.</summary>
    internal static Sprite Sharp(Sprite sprite, float pixels)
    {
        const float stretch = 1.25f;
        const int finest = 8;
        while (sprite is { Page: not null, Sheet: null } && pixels > sprite.Source.Height * stretch && sprite.Fineness < finest)
        {
            sprite.Finer ??= Load(sprite.Name, sprite.Fineness * 2);
            if (sprite.Finer?.Painting is { } painting)
                Atlas.Refine(painting);
            if (sprite.Finer is not { Painting.IsLaid: true } finer)
                break;
            sprite = finer;
        }
        return sprite;
    }

    /// <summary>The names of all drawings in a folder of "art" and below.</summary>
    public static IEnumerable<string> Names(string folder = "")
    {
        var path = Path.Combine(Folder, folder);
        if (!Directory.Exists(path))
            return [];
        return Directory.EnumerateFiles(path, "*.svg", SearchOption.AllDirectories)
            .Select(file => Path.ChangeExtension(Path.GetRelativePath(Folder, file), null).Replace('\\', '/'))
            .Order(StringComparer.Ordinal);
    }

    private static Sprite? Load(string name, int fineness = 1)
    {
        var file = Path.Combine(Folder, name + ".svg");
        if (!File.Exists(file))
            return null;

        var head = ReadHead(file);
        var size = ReadSize(file, head);
        var note = NoteFor(name);
        var forCanvas = CanvasFolders.Contains(name.Split('/')[0]);
        var joins = note.Joins || note.Tiles || note.Slice is not null;
        var sprite = new Sprite
        {
            Name = name,
            Fineness = fineness,
            // A drawing as high as a canvas is a sheet of scenery: it fills the view exactly.
            Size = size.Y == CanvasHeight && !forCanvas ? size * (WorldHeight / CanvasHeight) : size / Sprite.Detail,
            Pivot = new Vector2(note.Ax / size.X ?? 0.5f, 1 - note.Ay / size.Y ?? 0.5f),
            Scroll = note.Scroll ?? 1,
            Moon = MoonWord().Match(head) is { Success: true } moon ? Number(moon) / size.X : null,
            Tiles = note.Tiles,
            Outset = note.Outset / Sprite.Detail,
            Slices = note.Slice is [var left, var top, var right, var bottom]
                ? (left / Sprite.Detail, top / Sprite.Detail, right / Sprite.Detail, bottom / Sprite.Detail)
                : default,
        };
        var painting = new SpritePainting(sprite, file, joins, forCanvas);
        sprite.Painting = painting;
        if (fineness == 1)
            Atlas.Ask(painting);
        else
            Atlas.Refine(painting);
        return sprite;
    }

    /// <summary>The size stands in the first line, the moon of a sky soon after it.</summary>
    private static string ReadHead(string file)
    {
        using var reader = new StreamReader(file);
        Span<char> head = stackalloc char[1000];
        return head[..reader.ReadBlock(head)].ToString();
    }

    private static Vector2 ReadSize(string file, string head)
    {
        if (WidthWord().Match(head) is { Success: true } width && HeightWord().Match(head) is { Success: true } height)
            return new Vector2(Number(width), Number(height));
        throw new FormatException($"{file}: the first line must give the drawing's width and height");
    }

    private static float Number(Match match) => float.Parse(match.Groups[1].ValueSpan, CultureInfo.InvariantCulture);

    private static PictureNote NoteFor(string name)
    {
        var folder = Path.GetDirectoryName(name) ?? "";
        if (!Notes.TryGetValue(folder, out var notes))
        {
            var file = Path.Combine(Folder, folder, "kit.json");
            notes = [];
            if (File.Exists(file))
            {
                try
                {
                    notes = JsonSerializer.Deserialize(File.ReadAllText(file), DrawingJson.Default.DictionaryStringPictureNote) ?? [];
                }
                catch (JsonException problem)
                {
                    throw new FormatException($"{file}: {Json.InPlainWords(problem, DrawingJson.Default.Options)}", problem);
                }
                var known = DrawingJson.Default.PictureNote.Properties.Select(word => word.Name);
                foreach (var (picture, note) in notes)
                    if (note.Misspelt is { } word)
                        Log.Error($"art/{folder}/kit.json: \"{picture}\" has an unknown word \"{word}\"{Spelling.Hint(word, known)}");
            }
            Notes[folder] = notes;
        }
        return notes.GetValueOrDefault(Path.GetFileName(name)) ?? new PictureNote();
    }

    [GeneratedRegex("""<svg[^>]*\bwidth="([\d.]+)""")]
    private static partial Regex WidthWord();

    [GeneratedRegex("""<svg[^>]*\bheight="([\d.]+)""")]
    private static partial Regex HeightWord();

    /// <summary>Where the light round the moon has its middle. Skies whose moon nobody sees have it beyond their edge.</summary>
    [GeneratedRegex("""id="moonglow"[^>]*\bcx="([\d.]+)""")]
    private static partial Regex MoonWord();
}
