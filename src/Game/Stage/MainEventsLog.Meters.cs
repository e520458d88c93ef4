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
        if (_dash.Frame())
            UpdateValue1(colD);
        if (_throw.Frame())
            UpdateValue2(colF);
        if (_transformation.Frame())
            UpdateValue3(colT);
        if (_shape.Frame())
            UpdateValue4(colT2);
    }

    private void EmptyFills()
    {
        _dash.Stop();
        _throw.Stop();
        _transformation.Stop();
        _shape.Stop();
        UpdateValue1(0);
        UpdateValue2(0);
        UpdateValue3(0);
        UpdateValue4(0);
    }

    // ---- the gauges, which also show what others set while no cool-down runs ----

    public void UpdateValue1(float cool) => DashCoolDown.Fill = cool;
    public void UpdateValue2(float cool) => FiCoolDown.Fill = cool;
    public void UpdateValue3(float cool) => TransCoolDown.Fill = cool;
    public void UpdateValue4(float cool) => Trans2CoolDown.Fill = cool;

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
        if (xuoi != 0)
            return;
        // He may take it off before its time.
        _shape.Stop();
        UpdateValue4(0);
    }

    public void ChangeTransButtonColor() =>
        TransCoolDown.Colour = Hero.cloneCooldownTimer > 0 ? new Color(0, 0, 0, 165) : new Color(255, 255, 255, 65);

    public void RemoveSkillsButton() => Hide(PlayAllSkills);
    public void GetSkillsButton() => Show(PlayAllSkills);
}
