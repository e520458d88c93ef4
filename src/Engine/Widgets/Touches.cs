namespace Duskfable.Engine.Widgets;

/// <summary>What every finger does to the canvases: told to them at the head of each frame, whatever the speed of the game.</summary>
internal static class Touches
{
    private static readonly Finger[] Fingers = new Finger[Input.MostPointers];
    private static readonly List<string> Clicks = [];

    public static void Reset()
    {
        for (var i = 0; i < Fingers.Length; i++)
            Fingers[i] = new Finger(i);
        Clicks.Clear();
    }

    /// <summary>Asks for a click on the button of this name in the next frame.</summary>
    public static void Click(string button) => Clicks.Add(button);

    public static void Update()
    {
        for (var i = 0; i < Input.PointerCount; i++)
            Fingers[i].Update();
        if (Clicks.Count == 0)
            return;

        foreach (var name in Clicks.ToArray())
            ClickNow(name);
        Clicks.Clear();
    }

    /// <summary>Tells the listeners. What goes wrong in one of them is reported and stops nothing else.</summary>
    public static void Raise(EventList happened, Component widget)
    {
        try
        {
            happened.Raise();
        }
        catch (Exception e)
        {
            Log.Fault(e, widget);
        }
    }

    /// <summary>False when a group above, or the widget itself, is switched off.</summary>
    public static bool IsUsable(Touchable widget)
    {
        if (!widget.IsEnabled || !widget.Feels)
            return false;
        for (var entity = widget.Entity; entity is not null; entity = entity.Parent)
            if (entity.Get<Group>() is { Running: true, Usable: false })
                return false;
        return true;
    }

    private static void ClickNow(string name)
    {
        Button? button = null;
        foreach (var candidate in Scene.All<Button>())
            if (candidate.Name == name && (button is null || !IsUsable(button) && IsUsable(candidate)))
                button = candidate;

        if (button is null)
        {
            Log.Error($"There is no button \"{name}\" to click.");
            return;
        }
        button.GetUp<ScrollView>()?.ToChild(button.Rect);
        var covering = Canvas.Touched(button.Rect.CentreInWorld);
        if (!IsUsable(button))
            Log.Error($"The button \"{name}\" can't be used now.");
        else if (covering?.GetUp<Button>() != button)
            Log.Error($"The button \"{name}\" can't be clicked: {covering?.Name ?? "the edge of its view"} is in front of it.");
        else
            new Finger(Input.MostPointers).Tap(button.Rect.CentreInWorld);
    }
}
