namespace Duskfable.Game;

/// <summary>Explains a dungeon at its start, until the player has had enough of it.</summary>
public class DungeonInstruction : Component
{
    /// <summary>The preference whose existence keeps the panel closed.</summary>
    public string instructionSaveId = "dungeon-instruction";
    public Entity instructionPanel;
    public float delayTime = 0.5f;

    protected override void Started()
    {
        if (!Preferences.Has(instructionSaveId))
            CallLater(nameof(OpenInstruction), delayTime);
    }

    public void OpenInstruction() => Open(true);
    public void CloseInstruction() => Open(false);

    public void DontShowAgainButton()
    {
        CloseInstruction();
        Preferences.SetInt(instructionSaveId, 0);
    }

    private void Open(bool open)
    {
        if (open)
            StageTime.Hold(this);
        else
            StageTime.Release(this);
        instructionPanel.Active = open;
    }
}
