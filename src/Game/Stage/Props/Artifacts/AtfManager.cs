namespace Duskfable.Game;

/// <summary>The older way to place artifacts: twenty places, each drawn once from its list.</summary>
public class AtfManager : Component
{
    public List<string> A1, A2, A3, A4, A5, A6, A7, A8, A9, A10;
    public List<string> A11, A12, A13, A14, A15, A16, A17, A18, A19, A20;

    protected override void Started()
    {
        List<string>[] lists = [A1, A2, A3, A4, A5, A6, A7, A8, A9, A10, A11, A12, A13, A14, A15, A16, A17, A18, A19, A20];
        var drawn = false;
        for (var i = 0; i < lists.Length; i++)
        {
            var key = $"A{i + 1}";
            if (lists[i] is not { Count: > 0 } choice || CloudSaving.HasKey(key))
                continue;
            CloudSaving.SetString(key, Picker.Any(choice));
            // It may have been bought before it is placed.
            if (CloudSaving.GetInt(key + "C") == 0)
                CloudSaving.SetInt(key + "C", 0);
            drawn = true;
        }
        if (drawn)
            Preferences.FlushLater();
    }
}
