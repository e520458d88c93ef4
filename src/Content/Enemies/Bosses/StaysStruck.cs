namespace Duskfable.Content;

/// <summary>The trace of a cut stays where it fell, though whoever struck turns to the other side at once.</summary>
internal sealed class StaysStruck : Component
{
    private Vector3 _home, _place;
    private Quaternion _upright, _turn;

    protected override void Created() => (_home, _upright) = (Transform.LocalPosition, Transform.LocalRotation);

    protected override void Enabled()
    {
        (Transform.LocalPosition, Transform.LocalRotation) = (_home, _upright);
        (_place, _turn) = (Transform.Position, Transform.Rotation);
    }

    protected override void LateFrame() => (Transform.Position, Transform.Rotation) = (_place, _turn);
}
