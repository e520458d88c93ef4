namespace Duskfable.Game;

/// <summary>Around the hero: gathers what he comes near.</summary>
public class Bonus : Component
{
    public NinjaMovementScript Hero;

    protected override void TriggerEnter(Collider other)
    {
        if (Take(other.Tag, other.Transform.Position))
            Pool.Despawn(other.Entity);
    }

    private bool Take(string tag, Vector3 place)
    {
        switch (tag)
        {
            case GameTags.Money: Hero.AnTien(place); break;
            case GameTags.TienTo: Hero.AnTienTo(place); break;
            case GameTags.BV: Hero.AnBV(); break;
            case GameTags.Soul: Hero.AnMau(place); break;
            case GameTags.DM: Hero.AnDM(place); break;
            case GameTags.Scroll: Hero.AnScroll(place); break;
            case GameTags.Key: MainEventsLog.Instance.AnKey(); break;
            case GameTags.CucSpin:
                AudioManager.Instance?.PlayCucPowerAudio();
                GameplayUI.Instance?.ShowUIClaimSword();
                break;
            case GameTags.CucMau:
                Hero.NinjaLifeSteal(Hero.CharacterStatsInGame.CucHoiMauRate());
                Hero.effController.AnMau(Transform.Position.X, Transform.Position.Y);
                break;
            default: return false;
        }
        return true;
    }

    public void Exp(Vector3 centre) => Hero.NinjaBiTrapDam(centre);

    /// <summary>A crowned enemy's arrow explodes at him.</summary>
    public void ChetLuon()
    {
        if (CrownMonsterManager.Instance is { } crowns)
            Hero.NinjaTakeDamage(crowns.crownDamage, Transform.Position.Flat(), null, false);
    }
}
