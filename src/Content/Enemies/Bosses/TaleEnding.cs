namespace Duskfable.Content;

/// <summary>How the tale of a beaten boss ends, as the hero has told him. It stands on the board of the stage.</summary>
internal sealed class TaleEnding : Component
{
    public Label words = null!;

    protected override void Enabled()
    {
        foreach (var card in Scene.All<NameCard>(withInactive: true))
            words.Text = card.boss.Info.ending;
    }
}
