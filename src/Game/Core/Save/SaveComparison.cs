namespace Duskfable.Game;

/// <summary>The save on this device and the one in the cloud, as the start finds them. Which one is right?</summary>
/// <param name="LocalRevision">Of two copies the one with the higher revision has been played longer.</param>
/// <param name="Fresh">This install has never seen the cloud and holds no game.</param>
/// <param name="OwnerChanged">What this device held was another account's, and is wiped.</param>
/// <param name="Tampered">Somebody has edited the copy on this device.</param>
public sealed record SaveComparison(int LocalRevision, int CloudRevision, bool CloudHasSave, bool Fresh, bool OwnerChanged, bool Tampered)
{
    public bool TakesCloud => CloudHasSave && (Fresh || OwnerChanged || Tampered || CloudRevision > LocalRevision);

    private string Reason =>
        !CloudHasSave ? "cloud trong" :
        OwnerChanged ? "save tren may thuoc tai khoan khac" :
        Tampered ? "save tren may bi sua tay (chu ky sai)" :
        Fresh ? "may moi cai, chua co save" :
        CloudRevision > LocalRevision ? "cloud moi hon (rev cao hon)" :
        "may moi hon hoac bang cloud";

    public override string ToString() =>
        $"[CloudSaving] Doi chieu: may rev {LocalRevision}{(Fresh ? " (moi tao)" : "")}{(Tampered ? " (bi sua)" : "")}"
        + $"{(OwnerChanged ? " (tai khoan khac)" : "")}, cloud rev {CloudRevision}{(CloudHasSave ? "" : " (trong)")}"
        + $" -> {(TakesCloud ? "lay ban cloud" : "giu ban tren may")} | ly do: {Reason}";
}
