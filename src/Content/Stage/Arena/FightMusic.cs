namespace Duskfable.Content;

/// <summary>Lets the drums into the stage's music as soon as there is a fight, and out again a while after it.</summary>
internal sealed class FightMusic : Component
{
    private const float Echo = 4;

    private FightWatch _fight = null!;
    private float _until;

    protected override void Created() => _fight = Need<FightWatch>();

    protected override void Frame()
    {
        // A boss has music of his own. It grows harder when he is half beaten.
        if (_fight.IsSeen && _fight.Boss.Alive() is null or { thanhMauToBoss.Fill: < 0.5f })
            _until = Time.Now + Echo;
        Audio.Fighting = Time.Now < _until;
    }
}
