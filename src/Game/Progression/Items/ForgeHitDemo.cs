/*
 * Craft locks the button and starts the effect; the effect's Impact then fills in the result, and
 * its callback Done counts the craft and unlocks the button.
 */
namespace Duskfable.Game;

/// <summary>Strikes the anvil whenever somebody asks, and counts what came of it.</summary>
public class ForgeHitDemo : Component
{
    public ForgeHitFx effect;
    public Button craftButton;
    public Label resultLabel, statusLabel;

    private int _crafted;

    protected override void Started()
    {
        craftButton.Clicked.Add(Craft);
        effect.Impact += ShowResult;
    }

    protected override void Destroyed() => effect.Impact -= ShowResult;

    protected override void Frame()
    {
        // The key bypasses the button, so its lock is checked here.
        if (Input.Pressed(Keys.Space) && craftButton.Usable)
            Craft();
    }

    public void Craft()
    {
        craftButton.Usable = false;
        (resultLabel.Text, statusLabel.Text) = ("?", "Crafting...");
        effect.Play(Done);
    }

    /// <summary>
    /// Runs before Done raises the counter: the first blow shows Item 1 while _crafted is 0.
    /// </summary>
    private void ShowResult() => resultLabel.Text = $"Item {_crafted + 1}";

    private void Done()
    {
        _crafted++;
        statusLabel.Text = $"Done! Crafted {_crafted} time(s). Callback received.";
        craftButton.Usable = true;
    }
}
