namespace Duskfable.Game;

/// <summary>The cage that falls: it is heard when it lands, and stands there until it is drawn up.</summary>
public class TrapLongCaiLong : Component
{
    internal bool sended;

    protected override void ContactBegin(Contact contact)
    {
        if (sended)
            return;
        sended = true;
        EffectController.Instance.LongRoi();
        Need<Body>().Kind = BodyKind.Kinematic;
    }
}
