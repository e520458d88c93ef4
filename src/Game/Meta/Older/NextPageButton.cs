namespace Duskfable.Game.Older;

/// <summary>Moves a panel to another page.</summary>
public class NextPageButton : Component
{
    public Transform bang;
    public Vector3 Vec3;
    public mainlv sounds;

    public void Press()
    {
        sounds.ClickNomal();
        bang.LocalPosition = Vec3;
    }
}
