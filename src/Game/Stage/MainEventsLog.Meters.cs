using static Duskfable.Game.Optional;

namespace Duskfable.Game;

/// <summary>Cool-downs on the buttons of the skills.</summary>
public partial class MainEventsLog
{
    private readonly CoolDown _dash = new();
    private readonly CoolDown _throw = new();
    private readonly CoolDown _transformation = new();
    /// <summary>The time that is left in another shape.</summary>
    private readonly CoolDown _shape = new();

    public void DashCoolDownFill(float t) => _dash.Begin(t);
    public void FiCoolDownFill(float t) => _throw.Begin(t);
    public void ChemCoolDownFill(float t) => _throw.Begin(t);
    public void TransCoolDownFill(float t, int isBlack) => _transformation.Begin(t);
    public void Trans2CoolDownFill(float t) => _shape.Begin(t);

    private void RunFills()
    {
        _dash.Frame();
        _throw.Frame();
        _transformation.Frame();
        _shape.Frame();
        DashCoolDown.Fill = 1 - colD;
        FiCoolDown.Fill = 1 - colF;
        if (Hero.isTransing)
            Trans2CoolDown.Fill = colT2;
        else
            TransCoolDown.Fill = 1 - colT;
    }

    private void EmptyFills()
    {
        _dash.Stop();
        _throw.Stop();
        _transformation.Stop();
        _shape.Stop();
    }

    // ---- the part that is left ----

    public float colD => _dash.Left;
    public float colF => _throw.Left;
    public float colT => _transformation.Left;
    public float colT2 => _shape.Left;

    // ---- the buttons of the skills ----

    /// <summary>While he is transformed, a gauge of the time left takes the place of his skills.</summary>
    public void BienHinh(int xuoi)
    {
        Set(PlaySkillsCanvas, xuoi == 0);
        Set(Trans1CoolDown.Alive()?.Entity, xuoi != 0);
    }

    public void ChangeTransButtonColor() =>
        TransCoolDown.Colour = Hero.cloneCooldownTimer > 0 ? new Color(0, 0, 0, 165) : new Color(255, 255, 255, 65);

    public void RemoveSkillsButton() => Hide(PlayAllSkills);
    public void GetSkillsButton() => Show(PlayAllSkills);
}
