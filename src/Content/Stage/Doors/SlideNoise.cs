namespace Duskfable.Content;

/// <summary>What is heard of a thing that slides: one sound as it begins to, and one when it stands still again.</summary>
public sealed class SlideNoise : Component
{
    private const float Still = 0.0004f;

    public string begins = "gate", ends = "gate-stop";
    /// <summary>The first one goes on as long as it moves.</summary>
    public bool goesOn;

    private readonly AudioSource _source = new();
    private Vector3 _place;
    private bool _moves;

    protected override void Created() => Entity.With(_source);
    protected override void Started() => _place = Transform.Position;

    protected override void PhysicsStep()
    {
        var moves = Vector3.DistanceSquared(Transform.Position, _place) > Still * Still;
        _place = Transform.Position;
        if (moves == _moves)
            return;
        _moves = moves;
        _source.Stop();
        if (!HeroWatch.IsNear(Transform, HeroWatch.Heard) || (moves ? begins : ends) is not { Length: > 0 } sound)
            return;
        _source.Clip = AudioClip.Get(sound);
        _source.Loop = moves && goesOn;
        _source.Play();
    }
}
