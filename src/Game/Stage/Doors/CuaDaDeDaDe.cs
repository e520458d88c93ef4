namespace Duskfable.Game;

/// <summary>A pressure plate: a push block on it opens the door. The first block that leaves it closes the door again.</summary>
public class CuaDaDeDaDe : Component
{
    public CuaDaDeCua cua;
    /// <summary>The plate ("nút"), high and low.</summary>
    public SpriteRenderer NutRender;
    public Sprite cao, thap;
    internal bool activeed;

    protected override void Started()
    {
        if (cua == null)
            Log.Warn("This plate opens nothing: point its cua to a door.", this);
    }

    protected override void TriggerEnter(Collider other) => Press(other, true);
    protected override void TriggerExit(Collider other) => Press(other, false);

    private void Press(Collider other, bool pressed)
    {
        if (other.Tag != GameTags.PL || activeed == pressed)
            return;
        activeed = pressed;
        if (cua != null)
            cua.OnTheMove = !pressed;
        NutRender.Sprite = pressed ? thap : cao;
    }
}
