namespace Duskfable.Game.Older;

/// <summary>A stage among sixty, as a number on a stamp.</summary>
public class LevelSelectButton : Component
{
    public int level;
    public Label number;
    public Image picture;
    public Sprite lockSprite;
    /// <summary>Pictures for no star up to three.</summary>
    public Sprite[] starSprites = [];
    public Entity show;

    private int State => Stages.StateOf(level);

    protected override void Started()
    {
        number.Text = $"{level}";
        picture.Sprite = State < 0 ? lockSprite : starSprites[State];
    }

    public void Press()
    {
        Clicks.Play(VFX_Music_UI.ButtonClick);
        if (State >= 0)
            Stages.Enter($"b{level}", show);
    }
}
