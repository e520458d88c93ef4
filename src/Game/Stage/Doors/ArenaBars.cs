namespace Duskfable.Game;

/// <summary>
/// Lets a gate's bars fall behind the hero, but never between him and a fighter of the wave: neither could reach the other, and the fight
/// would have no end. If one slips out all the same, the bars rise for who wants to go after him.
/// </summary>
public sealed class ArenaBars : DoorAuto
{
    private const float SecondsBetweenLooks = 0.2f;
    /// <summary>Whoever stands deeper inside than this is out of the doorway.</summary>
    private const float Doorway = 1.2f;
    /// <summary>From inside they rise for a hero as near as this.</summary>
    private const float Knock = 3.5f;

    private static readonly Vector2 Outside = new(70, 40);

    private bool _wantsToFall;
    private float _nextLook;

    private bool IsShut => GateCol.Running && OtherKeyCol.Running;

    protected override void Entered() => _wantsToFall = true;

    protected override void Frame()
    {
        var depth = Hero.Transform.Position.X - GateCol.Transform.Position.X;
        // Whoever turns back will come in again.
        _wantsToFall &= depth > 0;
        var isAsked = _wantsToFall || IsShut && depth is > 0 and < Knock;
        if (!isAsked || Time.Now < _nextLook)
            return;
        _nextLook = Time.Now + SecondsBetweenLooks;
        var isOneOutside = IsOneOutside();
        if (_wantsToFall && !isOneOutside)
        {
            _wantsToFall = false;
            DoitNow();
        }
        else if (!_wantsToFall && isOneOutside)
            OtherKeyCol.Need<DoorAuto>().DoitNow();
    }

    private bool IsOneOutside()
    {
        var edge = GateCol.Transform.Position.Flat() + new Vector2(Doorway, 0);
        return GameManager.IsFighterIn(edge - new Vector2(Outside.X / 2, 0), Outside);
    }
}
