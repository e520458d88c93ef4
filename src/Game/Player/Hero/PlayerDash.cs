namespace Duskfable.Game;

/// <summary>On the hero's figure: its clips call these at the frames where dust, steps and blows belong.</summary>
public class PlayerDash : Component
{
    public NinjaMovementScript Hero;
    public NinjaDayXich dayXich;
    public Animator[] DGhost = [];

    public void ToeDatCat() => Hero.JumpParticles_floor.Alive()?.Emit(10);
    public void CheckShield() => Hero.CheckShield();
    public void Step() => Hero.FootStep();
    public void ThuDay() => dayXich.ThuDay();
    public void ThrowGolden() => Hero.ThrowGolden();
    public void tiengTiepDat() => Hero.TiepDatAudio();
    public void DapCuaAnimation() => NinjaMovementScript.Instance.DapPhase2();

    public void ShowGhost(int i)
    {
        var ghost = DGhost[i];
        ghost.Transform.Scale = new Vector3(Hero.PlayerLooksRight ? 1 : -1, 1, 1);
        ghost.Set("Show");
        ghost.Transform.Position = Transform.Position;
    }
}
