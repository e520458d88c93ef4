namespace Duskfable.Game;

/// <summary>The cage that falls: it is heard when it lands.</summary>
public class TrapLongCaiLong : Component
{
    public bool sended;

    protected override void ContactBegin(Contact contact)
    {
        if (sended)
            return;
        sended = true;
        EffectController.Instance.LongRoi();
    }
}
