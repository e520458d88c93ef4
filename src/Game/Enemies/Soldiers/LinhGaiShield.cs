namespace Duskfable.Game;

/// <summary>The spiked shield tells its soldier that it has struck.</summary>
public class LinhGaiShield : Component
{
    public Transform mainEnemyScript;

    public void KilledPlayer() => mainEnemyScript.Entity.Send("NangKhien");
}
