using System.Diagnostics;
using System.Globalization;
using Duskfable.Benchmarks;

// Without a name, all benchmarks run, each in a process of its own. The exit code tells whether all kept their limits.
var benchmarks = typeof(Benchmark).Assembly.GetTypes()
    .Where(type => type.IsSubclassOf(typeof(Benchmark)) && !type.IsAbstract)
    .OrderBy(type => type.Name, StringComparer.Ordinal)
    .Select(type => (Benchmark)Activator.CreateInstance(type)!)
    .ToList();

// These tell how the game plays; each takes words of its own.
var reports = new Dictionary<string, Action<string[]>>
{
    ["economy"] = Economy.Print, ["road"] = LongRoad.Print, ["duels"] = Duels.Print, ["stages"] = Stages.Print, ["bosses"] = Bosses.Print,
};
if (args is [var name, .. var words])
{
    if (reports.TryGetValue(name, out var print))
    {
        print(words);
        return 0;
    }
    if (benchmarks.Find(b => b.Name == name) is not { } benchmark)
    {
        Console.Error.WriteLine($"nothing here is called \"{name}\": there are {string.Join(", ", reports.Keys.Concat(benchmarks.Select(b => b.Name)))}");
        return 2;
    }
    var result = benchmark.Measure();
    var good = result <= benchmark.Limit;
    Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
        $"{(good ? "good" : "SLOW")}  {benchmark.Name,-18} {result,6:0.00}  (at most {benchmark.Limit:0.##})  {benchmark.What}"));
    return good ? 0 : 1;
}

var slow = 0;
foreach (var benchmark in benchmarks)
{
    using var process = Process.Start(Environment.ProcessPath!, benchmark.Name);
    process.WaitForExit();
    if (process.ExitCode != 0)
        slow++;
}
return slow == 0 ? 0 : 1;
