namespace Duskfable.Engine.Sound;

/// <summary>A sound on the device.</summary>
internal interface ISounding
{
    void Follow(float volume, float pitch);
    void Stop();
}
