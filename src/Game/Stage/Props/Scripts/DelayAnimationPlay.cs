namespace Duskfable.Game;

/// <summary>Plays a clip of its own thing some time after that was shown.</summary>
public class DelayAnimationPlay : Component
{
    public float delay = 1;
    /// <summary>Empty for the player's usual one.</summary>
    public string animationName = "";

    private Animator? _player;

    protected override void Created()
    {
        _player = Get<Animator>();
        if (_player is not null)
            _player.PlayOnStart = false;
    }

    protected override void Enabled()
    {
        if (_player is not null)
            Run(PlayAfterDelay(_player));
    }

    private IEnumerator<Wait> PlayAfterDelay(Animator player)
    {
        yield return Wait.Seconds(delay);
        player.Play(animationName.Length > 0 ? animationName : player.DefaultClip);
    }
}
