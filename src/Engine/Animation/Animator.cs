namespace Duskfable.Engine.Animation;

/// <summary>Plays clips on an entity as the named values say that the game sets. Unknown names are ignored.</summary>
[Shell]
public class Animator : Component
{
    public AnimatorController? Controller { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public float Speed { get; set; } = 1;
    public bool RealTime { get; set; }

    /// <summary>Fires a trigger: it waits until a transition uses it or it is reset.</summary>
    public void Set(string trigger) => throw new NotImplementedException();
    public void Set(string name, bool value) => throw new NotImplementedException();
    public void Set(string name, int value) => throw new NotImplementedException();
    public void Set(string name, float value) => throw new NotImplementedException();
    public void Reset(string trigger) => throw new NotImplementedException();
    public bool Bool(string name) => throw new NotImplementedException();
    public int Int(string name) => throw new NotImplementedException();
    public float Float(string name) => throw new NotImplementedException();

    /// <summary>Plays a clip by its name, without a controller.</summary>
    public void Play(string clip) => throw new NotImplementedException();
    public void CrossFade(string clip, float seconds) => throw new NotImplementedException();
    public void StopClip() => throw new NotImplementedException();
    public bool Has(string clip) => throw new NotImplementedException();
}
