namespace Duskfable.Game.Older;

/// <summary>A stage on the map: the first click chooses it, the second enters.</summary>
public class LevelBtn : Choice
{
    private const int Revealing = 3;

    public string LevelName = "";
    public bool isBoss;
    public MapManager map;
    public Label number;
    public Image stars;
    public Entity locked;
    /// <summary>An artifact lies here, found or not.</summary>
    public Entity found, notFound;

    private int State => Stages.StateOf(int.Parse(LevelName));

    protected override void Started()
    {
        number.Text = isBoss ? "" : LevelName;
        locked.Active = State == Stages.Locked;
        stars.Entity.Active = !locked.Active;
        if (!locked.Active)
            stars.Sprite = map.starSprites[State];
    }

    /// <summary>Only who has the third artifact sees where the others lie.</summary>
    protected override void Enabled()
    {
        found.Active = notFound.Active = false;
        if (isBoss || State < 0 || !Stages.IsFound(Revealing))
            return;
        for (var artifact = 1; artifact <= Stages.Artifacts; artifact++)
            if (Stages.PlaceOf(artifact) == LevelName)
                (Stages.IsFound(artifact) ? found : notFound).Active = true;
    }

    public void Click()
    {
        if (State == Stages.Locked && !map.testMode)
        {
            Clicks.Play(VFX_Music_UI.ClickFail);
            map.LockLevelSelected();
        }
        else if (IsChosen)
        {
            map.enter.Enter();
        }
        else
        {
            Clicks.Play(VFX_Music_UI.ClickSelect);
            map.LevelSelected(LevelName);
            Select();
        }
    }
}
