namespace Duskfable.Content;

/// <summary>On a door that wants a key: while there is none and somebody near fights him, it leaves the attack button to the blade.</summary>
internal sealed class PatientZone : Component
{
    private StageDoor _door = null!;
    private Collider _zone = null!;

    protected override void Started()
    {
        _door = Need<StageDoor>();
        _zone = Need<Collider>();
    }

    protected override void Frame()
    {
        if (!_door.opened)
            _zone.Running = MainEventsLog.Instance.key > 0 || !FightWatch.IsOn;
    }
}
