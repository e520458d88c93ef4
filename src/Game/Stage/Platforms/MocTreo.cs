namespace Duskfable.Game;

/// <summary>A hook with a block to sit on, one to hang from, or both.</summary>
public class MocTreo : Component
{
    public enum MocStyle { NgoiVaTreo, ChiNgoi, ChiTreo }

    public MocStyle mocStyle;
    public Entity cucNgoi, cucTreo;

    protected override void Created() =>
        (cucNgoi.Active, cucTreo.Active) = (mocStyle != MocStyle.ChiTreo, mocStyle != MocStyle.ChiNgoi);
}
