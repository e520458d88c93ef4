namespace Duskfable.Game;

/// <summary>Loads music by address and keeps only the track that plays and the one that fades out.</summary>
public partial class AudioAdressableManager : Component
{
    public static AudioAdressableManager Instance { get => field.Alive()!; private set; }

    public List<AssetReference<AudioClip>> musicReferences = [], bossMusicReferences = [], superBossMusicReferences = [];

    public AssetHandle<AudioClip>? playingHandle, fadingHandle;
    /// <summary>The number of the latest request for music; older ones come too late.</summary>
    public int requestId;
    public List<AssetHandle<AudioClip>> ambientHandles = [];

    public int MusicCount => musicReferences.Count;

    protected override void Created() => Instance = this;

    protected override void Destroyed() => ReleaseAll();

    public AssetReference<AudioClip>? GetMusicReference(int index) =>
        index >= 0 && index < musicReferences.Count ? musicReferences[index] : null;

    public AssetReference<AudioClip>? GetRandomBossReference() => AnyOf(bossMusicReferences);
    public AssetReference<AudioClip>? GetRandomSuperBossReference() => AnyOf(superBossMusicReferences);

    public void LoadMusic(int index, Action<AudioClip> onLoaded)
    {
        if (GetMusicReference(index) is { } reference)
            LoadMusic(reference, onLoaded);
        else
            Log.Warn("Index nhạc không hợp lệ hoặc danh sách trống!");
    }

    /// <summary>Calls back with the clip, unless another piece of music was asked for meanwhile.</summary>
    public void LoadMusic(AssetReference<AudioClip>? reference, Action<AudioClip> onLoaded)
    {
        if (reference is not { Valid: true })
        {
            Log.Warn("The music reference is invalid: it is not set, or has no address.", this);
            return;
        }

        var request = ++requestId;
        reference.Load().Then(handle =>
        {
            if (!handle.Succeeded)
                Log.Error("The music could not be loaded: " + reference.Address, this);
            if (!handle.Succeeded || request != requestId || this == null)
            {
                handle.Release();
                return;
            }

            fadingHandle?.Release();
            fadingHandle = playingHandle;
            playingHandle = handle;
            onLoaded(handle.Result!);
        });
    }

    public void LoadAmbient(AssetReference<AudioClip>? reference, Action<AudioClip> onLoaded)
    {
        if (reference is not { Valid: true })
        {
            Log.Warn("The ambience reference is invalid: it is not set, or has no address.", this);
            return;
        }

        reference.Load().Then(handle =>
        {
            if (this == null)
            {
                handle.Release();
                return;
            }

            ambientHandles.Add(handle);
            if (handle.Succeeded)
                onLoaded(handle.Result!);
            else
                Log.Error("The ambience could not be loaded: " + reference.Address, this);
        });
    }

    public void ReleaseAll()
    {
        requestId++;
        fadingHandle?.Release();
        playingHandle?.Release();
        foreach (var handle in ambientHandles)
            handle.Release();
        fadingHandle = playingHandle = null;
        ambientHandles.Clear();
    }

    private static AssetReference<AudioClip>? AnyOf(List<AssetReference<AudioClip>> references) =>
        references.Count == 0 ? null : Picker.Any(references);
}
