namespace Duskfable.Game;

/// <summary>A pop-up that can only be closed: it has no contents yet.</summary>
public class VipManager : Component
{
    public void CloseVipPopUp() => Entity.Active = false;
}
