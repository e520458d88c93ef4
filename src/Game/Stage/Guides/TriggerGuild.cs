namespace Duskfable.Game;

/// <summary>Exchanges some things for others once the hero has passed, for now and for every later visit.</summary>
public class TriggerGuild : HeroTrigger
{
    /// <summary>The preference that remembers it.</summary>
    public string saveString = "passed";
    /// <summary>Things to hide ("ẩn") and to show ("hiện").</summary>
    public Entity[] AnOBJ = [], HienOBJ = [];
    /// <summary>Only later visits see the change ("ẩn sau").</summary>
    public bool AnSau;
    public float Delay = 0.5f;
    internal bool passed;

    protected override void Started()
    {
        if (!Preferences.Has(saveString))
            Remember(0);
        passed = Preferences.GetInt(saveString) != 0;
        if (passed)
            AnHien();
    }

    protected override void Entered()
    {
        SwitchOff();
        if (!AnSau)
            CallLater(nameof(AnHien), Delay);
        Remember(1);
    }

    public void AnHien()
    {
        Optional.Hide(AnOBJ);
        Optional.Show(HienOBJ);
        Entity.Destroy();
    }

    private void Remember(int value)
    {
        Preferences.SetInt(saveString, value);
        Preferences.FlushLater();
    }
}
