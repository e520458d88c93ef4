namespace Duskfable.Game;

/// <summary>Gathers the cards of several picks: each icon flies from its card into the next free slot.</summary>
public class PickedSkillsColumn : Component
{
    private const float FlightTilt = -14;

    public PickedSkillSlot slotTemplate;
    public float slotSize = 96, spacing = 16;
    public float flyDuration = 0.3f;
    /// <summary>How far above the straight way the flight is drawn.</summary>
    public float flyArc = 220;
    /// <summary>From top to bottom.</summary>
    public List<PickedSkillSlot> slots = [];

    public int SlotCount => slots.Count;

    public void Build(int count)
    {
        while (slots.Count < count)
        {
            var slot = Scene.Copy(slotTemplate.Entity, Entity);
            slot.Name = $"Slot_{slots.Count + 1}";
            slot.Active = true;
            slots.Add(slot.Need<PickedSkillSlot>());
            slots[^1].SetEmpty();
        }
        while (slots.Count > count)
        {
            slots[^1].Entity.Destroy();
            slots.RemoveAt(slots.Count - 1);
        }
        ((RectTransform)Transform).Size = new Vector2(slotSize, slotSize * count + spacing * Math.Max(0, count - 1));
        for (var i = 0; i < count; i++)
            Place((RectTransform)slots[i].Transform, i);
    }

    public void SetFilled(int index, CardInfo info) => slots[index].SetFilled(info);
    public void SetEmpty(int index) => slots[index].SetEmpty();

    public IEnumerable<Wait> FlyIn(int index, CardInfo info, Image source)
    {
        var slot = slots[index];
        var sheet = (RectTransform)GetUp<Canvas>()!.Transform;
        var rect = new RectTransform();
        var flying = new Entity("FlyingIcon", rect) { Layer = Entity.Layer }.With(new Image { Sprite = info.icon });
        Scene.Add(flying, sheet.Entity);
        try
        {
            var from = sheet.PointFromWorld(source.Rect.CentreInWorld);
            var to = sheet.PointFromWorld(((RectTransform)slot.Transform).CentreInWorld);
            var above = (from + to) / 2 + new Vector2(0, flyArc);
            var first = source.Rect.Size * (source.Rect.WorldScale.X / sheet.WorldScale.X);
            var last = new Vector2(slotSize);
            foreach (var frame in UITween.Run(flyDuration, UITween.InOutSine, Fly))
                yield return frame;

            void Fly(float share)
            {
                var left = 1 - share;
                var place = left * left * from + 2 * left * share * above + share * share * to;
                rect.LocalPosition = new Vector3(place, 0);
                rect.Size = Vector2.Lerp(first, last, share);
                rect.LocalAngles = new Vector3(0, 0, FlightTilt * MathF.Sin(MathF.PI * share));
            }
        }
        finally
        {
            flying.Destroy();
        }
        slot.SetFilled(info);
        slot.PlayLanding();
    }

    private void Place(RectTransform slot, int index)
    {
        slot.AnchorMin = slot.AnchorMax = new Vector2(0.5f, 1);
        slot.Pivot = new Vector2(0.5f, 0.5f);
        slot.Size = new Vector2(slotSize);
        slot.AnchoredPosition = new Vector2(0, -(slotSize / 2 + (slotSize + spacing) * index));
    }
}
