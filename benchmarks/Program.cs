using System.Diagnostics;
using System.Globalization;
using Duskfable.Benchmarks;

// Without a name, all benchmarks run, each in a process of its own. The exit code tells whether all kept their limits.
var benchmarks = typeof(Benchmark).Assembly.GetTypes()
    .Where(type => type.IsSubclassOf(typeof(Benchmark)) && !type.IsAbstract)
    .OrderBy(type => type.Name, StringComparer.Ordinal)
    .Select(type => (Benchmark)Activator.CreateInstance(type)!)
    .ToList();

if (args is ["economy", .. var players])
{
    Economy.Print(players);
    return 0;
}

if (args is ["road", .. var road])
{
    LongRoad.Print(road);
    return 0;
}

if (args is ["duels", .. var kinds])
{
    Duels.Print(kinds);
    return 0;
}

if (args is ["stages", .. var numbers])
{
    Stages.Print(numbers);
    return 0;
}

if (args is ["bosses", .. var figures])
{
    Bosses.Print(figures);
    return 0;
}

if (args is [var name])
{
    if (benchmarks.Find(b => b.Name == name) is not { } benchmark)
    {
        Console.Error.WriteLine($"no benchmark is called \"{name}\": there are {string.Join(", ", benchmarks.Select(b => b.Name))}");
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
