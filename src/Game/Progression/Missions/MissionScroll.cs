namespace Duskfable.Game;

/// <summary>A list of missions, with one or more beside each other in a row.</summary>
public class MissionScroll : Component
{
    public RowList Scroll;
    public int columns = 1;
    /// <summary>It always has the missions of the day, whatever page is open.</summary>
    public bool isBattlePass;

    private bool _isInit;

    private MissionPeriod? Period => isBattlePass ? MissionManager.Instance.day : MissionManagerUI.Instance.Period;
    private int Count => Period?.missions.Count ?? MissionManager.Instance.plan.achievements.Length;

    protected override void Started()
    {
        _isInit = true;
        Scroll.Fill = OnFillItem;
        UpdateData();
    }

    protected override void Enabled() => UpdateVisible();

    /// <summary>Another page: from its top.</summary>
    public void UpdateData()
    {
        if (!_isInit)
            return;
        Scroll.Count = (Count + columns - 1) / columns;
        GetUp<ScrollView>()!.ToTop();
    }

    public void UpdateVisible()
    {
        if (_isInit)
            Scroll.Refill();
    }

    private void OnFillItem(int row, Entity rowObject)
    {
        for (var column = 0; column < columns; column++)
        {
            var slot = rowObject.Child(column).Need<MissionSlot>();
            var index = row * columns + column;
            slot.Entity.Active = index < Count;
            if (index >= Count)
                continue;
            if (Period is { } period)
                slot.Show(this, period, period.missions[index]);
            else
                slot.Show(MissionManager.Instance.plan.achievements[index]);
        }
    }
}
