namespace Duskfable.Game;

/// <summary>On the hero's figure: its clips call these at the frames where dust, steps and blows belong.</summary>
public class PlayerDash : Component
{
    public NinjaMovementScript playerScript;
    public NinjaDayXich dayXich;
    public Animator[] DGhost = [];
    public Animator anim;

    public void ToeDatCat() => playerScript.JumpParticles_floor.Alive()?.Emit(10);
    public void CheckShield() => playerScript.CheckShield();
    public void Step() => playerScript.FootStep();
    public void ThuDay() => dayXich.ThuDay();
    public void ThrowGolden() => playerScript.ThrowGolden();
    public void tiengTiepDat() => playerScript.TiepDatAudio();
    public void DapCuaAnimation() => NinjaMovementScript.Instance.DapPhase2();

    public void ShowGhost(int i)
    {
        var ghost = DGhost[i];
        ghost.Transform.Scale = new Vector3(playerScript.PlayerLooksRight ? 1 : -1, 1, 1);
        ghost.Set("Show");
        ghost.Transform.Position = Transform.Position;
    }
}
