using static Duskfable.Game.Optional;

namespace Duskfable.Game;

/// <summary>The action button: a prop in reach takes the attack button's place.</summary>
public partial class MainEventsLog
{
    public int key;
    public Entity? targetActive;
    public bool acting;

    public void ActiveIn(Entity target) => Register(target, buttonAction);

    /// <summary>The same for a prop that needs a key.</summary>
    public void ActiveInKey(Entity target) => Register(target, buttonActionKey);

    private void Register(Entity target, Entity button)
    {
        acting = true;
        targetActive = target;
        Hide(buttonActack);
        Show(button);
    }

    public void ActiveThisTarget() => targetActive.Alive()?.Send("ActiveNow", required: true);

    public void ActiveOut()
    {
        Show(buttonActack);
        Hide(buttonAction, buttonActionKey);
        acting = false;
    }

    // ---- keys ----

    public void AnKey()
    {
        key++;
        Show(KeyUi.Alive()?.Entity);
        Play(AudioSource_Key, AudioClip_AnKey);
    }

    public void XaKey()
    {
        if (--key <= 0)
            Hide(KeyUi.Alive()?.Entity);
    }

    public void NoKey() => Play(AudioSource_Key, AudioClip_NoKey);

    public void DapCanGat() => Play(AudioSource_CanGat);
}
