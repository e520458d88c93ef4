namespace Duskfable.Game;

/// <summary>Around the hero: gathers what he comes near.</summary>
public class Bonus : Component
{
    public NinjaMovementScript mainScript;

    protected override void TriggerEnter(Collider other)
    {
        if (Take(other.Tag, other.Transform.Position))
            Pool.Despawn(other.Entity);
    }

    private bool Take(string tag, Vector3 place)
    {
        switch (tag)
        {
            case GameTags.Money: mainScript.AnTien(place); break;
            case GameTags.TienTo: mainScript.AnTienTo(place); break;
            case GameTags.BV: mainScript.AnBV(); break;
            case GameTags.Soul: mainScript.AnMau(place); break;
            case GameTags.DM: mainScript.AnDM(place); break;
            case GameTags.Scroll: mainScript.AnScroll(place); break;
            case GameTags.Key: MainEventsLog.Instance.AnKey(); break;
            case GameTags.CucSpin:
                AudioManager.Instance.Alive()?.PlayCucPowerAudio();
                GameplayUI.instance.Alive()?.ShowUIClaimSword();
                break;
            case GameTags.CucMau:
                mainScript.NinjaLifeSteal(mainScript.CharacterStatsInGame.CucHoiMauRate());
                mainScript.effController.AnMau(Transform.Position.X, Transform.Position.Y);
                break;
            default: return false;
        }
        return true;
    }

    public void Exp(Vector3 centre) => mainScript.NinjaBiTrapDam(centre);

    /// <summary>A crowned enemy's arrow explodes at him.</summary>
    public void ChetLuon()
    {
        if (CrownMonsterManager.instance.Alive() is { } crowns)
            mainScript.NinjaTakeDamage(crowns.crownDamage, Transform.Position.Flat(), null, false);
    }
}
