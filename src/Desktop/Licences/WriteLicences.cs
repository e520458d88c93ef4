using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Xml.Linq;
using Microsoft.Build.Framework;
using Microsoft.Build.Utilities;

/// <summary>
/// A step of "dotnet publish": writes one page with the licence of everything that goes with the game, as its package has it. A package that
/// only names its licence gets the text of that name beside this file.
/// </summary>
public class WriteLicences : Task
{
    /// <summary>The files that come from packages.</summary>
    [Required] public ITaskItem[] Files { get; set; }
    /// <summary>Licences of what comes from no package, such as fonts.</summary>
    [Required] public ITaskItem[] Others { get; set; }
    /// <summary>The folder with the texts of common licences.</summary>
    [Required] public string Texts { get; set; }
    [Required] public string Page { get; set; }

    public override bool Execute()
    {
        var folders = Files.Select(file => PackageOf(file.ItemSpec)).Where(folder => folder != null).Distinct().OrderBy(folder => folder, StringComparer.OrdinalIgnoreCase);
        var parts = folders.Select(Describe).Concat(Others.Select(other => Path.GetFileNameWithoutExtension(other.ItemSpec) + "\n\n" + File.ReadAllText(other.ItemSpec)));
        var line = new string('-', 80);
        File.WriteAllText(Page, "Duskfable is made with the work of others. These are their licences.\n\n" + string.Join("\n" + line + "\n\n", parts.Select(part => part.TrimEnd() + "\n")));
        return !Log.HasLoggedErrors;
    }

    /// <summary>The nearest folder above a file that has a package's description.</summary>
    private static string PackageOf(string file)
    {
        var folder = Path.GetDirectoryName(file);
        while (!string.IsNullOrEmpty(folder) && !Directory.EnumerateFiles(folder, "*.nuspec").Any())
            folder = Path.GetDirectoryName(folder);
        return string.IsNullOrEmpty(folder) ? null : folder;
    }

    private string Describe(string folder)
    {
        var about = XDocument.Load(Directory.EnumerateFiles(folder, "*.nuspec").First()).Root.Elements().First();
        string Word(string name) => about.Elements().FirstOrDefault(element => element.Name.LocalName == name)?.Value.Trim() ?? "";

        var words = new[] { Word("id") + " " + Word("version"), Word("copyright").Length > 0 ? Word("copyright") : "Copyright " + Word("authors"), Word("projectUrl") };
        var texts = Directory.EnumerateFiles(folder).Where(IsLicence).Select(File.ReadAllText).ToList();
        if (texts.Count == 0)
            texts.Add(Common(Word("id"), Word("license")));
        return string.Join("\n", words.Where(word => word.Length > 0)) + "\n\n" + string.Join("\n\n", texts);
    }

    private static bool IsLicence(string file) =>
        new[] { "licen", "notice" }.Any(word => Path.GetFileName(file).IndexOf(word, StringComparison.OrdinalIgnoreCase) >= 0);

    /// <summary>A package that says nothing has a text of its own name. "Unlicense OR MIT" leaves the choice: the first that has one here.</summary>
    private string Common(string package, string names)
    {
        var words = new[] { package }.Concat(names.Split(new[] { " OR " }, StringSplitOptions.None));
        var text = words.Select(word => Path.Combine(Texts, word + ".txt")).FirstOrDefault(File.Exists);
        if (text != null)
            return File.ReadAllText(text);
        Log.LogError("{0} has the licence \"{1}\": put its text into {2}", package, names, Texts);
        return "";
    }
}
