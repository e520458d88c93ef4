namespace Duskfable.Game.Older;

/// <summary>Leads into the chosen stage.</summary>
public class EnterBtn : Component
{
    public Entity loading;

    private string _stage = "";

    public void ConfirmLv(string s) => _stage = s;

    public void Enter()
    {
        Clicks.Play(VFX_Music_UI.PlayCampaign);
        Stages.Enter("b" + _stage, loading);
    }
}
